import { expect, test } from 'vitest';
import { RouteTable, type RouteRecord } from '../wizard/route-table';
import { toRoutes } from './routes';
import { views } from './views';

test('every address has its page, and every page an address', () => {
  expect(() => toRoutes(RouteTable)).not.toThrow();
  const viewsOf = ({ view, children = [] }: RouteRecord): (string | undefined)[] => [
    view,
    ...children.flatMap(viewsOf),
  ];
  const withAddress = RouteTable.flatMap(viewsOf);
  expect(Object.keys(views).filter((name) => !withAddress.includes(name))).toEqual([]);
});
