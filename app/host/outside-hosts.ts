import { chatAndTours, environment } from '../pwk/wizard/environment';
import { settings } from './settings';

/** The hosts that the settings name: those of their addresses, and the ones that have no address there. */
export function outsideHosts(): string[] {
  const addresses = JSON.stringify([settings, environment, chatAndTours]).matchAll(/https?:\/\/([^/"\\]+)/g);
  const hosts = [environment.pwkApiDomain, ...environment.outsideHosts, ...Array.from(addresses, ([, host]) => host!)];
  return [...new Set(hosts)].filter(Boolean);
}
