import { provideZoneChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { App } from './app';
import { loadFontsFor } from './fonts';

void loadFontsFor('A');
void bootstrapApplication(App, { providers: [provideZoneChangeDetection({ eventCoalescing: true })] });

void navigator.serviceWorker?.ready.then((registration) => registration.unregister());
