import type { Type } from '@angular/core';
import type { Route, Routes } from '@angular/router';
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

export function toRoutes(table: readonly RouteRecord[]): Routes {
  return table.map(({ path, view, redirectTo, data, children }) => ({
    path,
    ...(path === '' && !children && { pathMatch: 'full' as const }),
    ...(redirectTo !== undefined ? { redirectTo } : toView(view!)),
    ...(data && { data }),
    ...(children && { children: toRoutes(children) }),
  }));
}
