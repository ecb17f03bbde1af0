import { Architect } from '@angular-devkit/architect';
import { WorkspaceNodeModulesArchitectHost } from '@angular-devkit/architect/node/index.js';
import { logging, schema, workspaces } from '@angular-devkit/core';
import { NodeJsSyncHost } from '@angular-devkit/core/node/index.js';

/** `node tools/angular.mjs pwk:build:production '{ "progress": false }'` runs a target of angular.json with options. */
const [name, options = '{}'] = process.argv.slice(2);
const [project, target, configuration] = name.split(':');

const files = workspaces.createWorkspaceHost(new NodeJsSyncHost());
const { workspace } = await workspaces.readWorkspace('angular.json', files);
const schemas = new schema.CoreSchemaRegistry();
schemas.addPostTransform(schema.transforms.addUndefinedDefaults);
const architect = new Architect(new WorkspaceNodeModulesArchitectHost(workspace, process.cwd()), schemas);
const logger = new logging.Logger(name);
logger.subscribe(({ message }) => console.log(message));

const run = await architect.scheduleTarget({ project, target, configuration }, JSON.parse(options), { logger });
const { success, error } = await run.lastOutput;
if (error) console.error(error);
process.exit(success ? 0 : 1);
