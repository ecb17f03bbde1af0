import { inject, type Type } from '@angular/core';
import { Router, type Route, type Routes } from '@angular/router';
import { startPageTurn } from '../cards/kit/page-turn';
import type { RouteRecord } from '../wizard/route-table';
import { EntryComponent } from './entry';
import { PartsComponent } from './parts';
import { StepsComponent } from './steps';
import { views } from './views';

const frame: Partial<Record<string, Type<unknown>>> = { EntryComponent, StepsComponent, PartsComponent };

function toView(name: string): Pick<Route, 'component' | 'loadComponent'> {
  const load = views[name];
  if (load) return { loadComponent: () => load().then((module) => module[name]!) };
  if (frame[name]) return { component: frame[name] };
  throw new Error(`no page is called ${name}`);
}

/** Not at the start, when there is no page yet to be pressed twice. */
const turnPage = () => !inject(Router).navigated || startPageTurn();

export function toRoutes(table: readonly RouteRecord[]): Routes {
  return table.map(({ path, view, redirectTo, data, children }) => ({
    path,
    ...(path === '' && !children && { pathMatch: 'full' as const }),
    ...(redirectTo !== undefined ? { redirectTo } : toView(view!)),
    ...(data && { data }),
    ...(data?.isStepComponent && { canActivateChild: [turnPage] }),
    ...(children && { children: toRoutes(children) }),
  }));
}
