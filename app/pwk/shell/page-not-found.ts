import { Component } from '@angular/core';

@Component({ template: '<main class="card-body"><h1>Page not found</h1></main>' })
export class PageNotFoundComponent {}
