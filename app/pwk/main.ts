import { Component, provideZoneChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';

@Component({ selector: 'app-root', template: '<h1>PetitionWorks</h1>' })
class Root {}

void bootstrapApplication(Root, { providers: [provideZoneChangeDetection()] });
