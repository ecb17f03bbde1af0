import { expect, it } from 'vitest';
import { readStartOptions } from './start-options';

const access = { helmetAccess: 'helmet22', devToolsAccess: '', moduleAccess: 'module23' };

it('believes an access variable only with the value of the build, and none when there is no value', () => {
  const environment = {
    SECRET_DEV_HELMET_VARIABLE: 'helmet22',
    SECRET_DEVTOOLS_VARIABLE: '',
    SECRET_NODEINT_VARIABLE: 'helmet22',
    JQWHLQKWHGLASKDHFASFFFFFXXX: '',
  };
  expect(readStartOptions(['x', '--serve'], environment, access)).toMatchObject({
    serve: true,
    staticDev: false,
    developmentPage: true,
    developmentHelmet: true,
    developerTools: false,
    moduleAccess: false,
    updateOverride: undefined,
  });
});
