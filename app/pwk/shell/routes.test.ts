import { expect, test } from 'vitest';
import { RouteTable } from '../wizard/route-table';
import { toRoutes } from './routes';

test('every address has its page', () => {
  expect(() => toRoutes(RouteTable)).not.toThrow();
});
