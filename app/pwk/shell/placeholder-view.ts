import { InjectionToken } from '@angular/core';

export const PlaceholderView = new InjectionToken<string>('name of the page that is not there yet');
