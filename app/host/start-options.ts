import { resolve } from 'node:path';
import { settings } from './settings';

export interface StartOptions {
  /** The page comes from the local development server. */
  readonly serve: boolean;
  /** The page's development build is shown. */
  readonly staticDev: boolean;
  /** Either of them: such a page keeps its data readable, and cannot open that of other builds. */
  readonly developmentPage: boolean;
  readonly developmentHelmet: boolean;
  readonly developerTools: boolean;
  readonly moduleAccess: boolean;
  readonly updateOverride?: string;
  /** Where the empty forms are published; empty: none are fetched. */
  readonly blanks: string;
  readonly userData?: string;
  readonly headless: boolean;
  readonly debugPort?: number;
  readonly browser?: string;
}

export function readStartOptions(
  args: readonly string[],
  environment: Readonly<Record<string, string | undefined>>,
  access: Pick<typeof settings, 'helmetAccess' | 'devToolsAccess' | 'moduleAccess'> = settings,
): StartOptions {
  const matches = (name: string, value: string) => value !== '' && environment[name] === value;
  const port = environment['PWK_DEBUG_PORT'];
  const serve = args.includes('--serve');
  const staticDev = args.includes('--static-dev');
  return {
    serve,
    staticDev,
    developmentPage: serve || staticDev,
    developmentHelmet: matches('SECRET_DEV_HELMET_VARIABLE', access.helmetAccess),
    developerTools: matches('SECRET_DEVTOOLS_VARIABLE', access.devToolsAccess),
    moduleAccess: matches('SECRET_NODEINT_VARIABLE', access.moduleAccess),
    updateOverride: environment['JQWHLQKWHGLASKDHFASFFFFFXXX'] || undefined,
    blanks: environment['PWK_BLANKS'] ?? settings.blanks,
    userData: environment['PWK_USER_DATA'] ? resolve(environment['PWK_USER_DATA']) : undefined,
    headless: environment['PWK_HEADLESS'] === '1',
    debugPort: port && /^\d+$/.test(port) ? Number(port) : undefined,
    browser: environment['PWK_BROWSER'] || undefined,
  };
}
