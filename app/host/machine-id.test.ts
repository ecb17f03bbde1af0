import type { networkInterfaces, NetworkInterfaceInfo } from 'node:os';
import { expect, it } from 'vitest';
import { machineId } from './machine-id';

const network = (...addresses: string[][]) =>
  (() =>
    Object.fromEntries(
      addresses.map((macs, index) => [index, macs.map((mac) => ({ mac }) as NetworkInterfaceInfo)]),
    )) as typeof networkInterfaces;
const none = '00:00:00:00:00:00';

it.each([
  ['each address once', network([none], ['aa:01', 'aa:01'], ['bb:02', 'aa:01']), /^aa:01bb:02$/],
  ['a digest without one', network([none, none]), /^[0-9a-f]{32}$/],
  [
    'the fixed text after a failure',
    () => {
      throw new Error('no interfaces');
    },
    /^00:00:DE:AD:BE:EF$/,
  ],
])('gives %s', (_, interfaces, id) => {
  expect(machineId(interfaces)).toMatch(id);
});
