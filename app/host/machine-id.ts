import { createHash } from 'node:crypto';
import { cpus, hostname, networkInterfaces, totalmem } from 'node:os';

const noAddress = '00:00:00:00:00:00';

/** Tells one machine from another: its distinct hardware addresses, else a digest of what it is made of. */
export function machineId(interfaces = networkInterfaces): string {
  try {
    const addresses = Object.values(interfaces())
      .flatMap((entries) => entries ?? [])
      .map(({ mac }) => mac);
    const distinct = [...new Set(addresses)].filter((address) => address !== noAddress);
    if (distinct.length > 0) return distinct.join('');
    return createHash('md5').update(`${cpus()[0]?.model}${totalmem()}${hostname()}`).digest('hex');
  } catch {
    return '00:00:DE:AD:BE:EF';
  }
}
