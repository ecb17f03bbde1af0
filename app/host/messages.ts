import { appendFileSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { isAbsolute, join, relative, resolve, sep } from 'node:path';
import { deflateSync } from 'node:zlib';
import type { MachineFacts } from '../bridge/main-window-script';
import type { FileEntry, MainPageRequests, ModuleRequests } from '../bridge/main-window';
import { copyFile } from '../desktop/replace-file';
import type { Handlers, PayloadOf } from '../desktop/requests';
import { systemRelease } from '../desktop/system/by-system';
import { withPatience } from '../desktop/system/patience';
import type { MessageHandler } from '../desktop/window';
import { downloadAsset } from './download-asset';
import { decode, encode } from './encoded-text';
import type { Host } from './host';
import { log } from './log';
import { machineId } from './machine-id';
import { openPreviewWindow, tellPreviewWindows } from './preview-windows';
import { buildFlags } from './settings';

export function machineFacts({ userData, options }: Host): MachineFacts {
  return {
    myID: machineId(),
    myOS: systemRelease,
    secret_dev_chatid_variable: process.env['SECRET_DEV_CHATID_VARIABLE'],
    secret_prod_chatid_variable: process.env['SECRET_PROD_CHATID_VARIABLE'],
    userDataDir: userData.userDataDir,
    separator: sep,
    moduleAccess: options.moduleAccess,
  };
}

/** Everything that the main page may ask of the host. */
export function mainWindowMessages(host: Host): Record<string, MessageHandler> {
  const { userData, options } = host;
  const inside = (path: string) => insideFolder(userData.userDataDir, path);
  const messages: Handlers<MainPageRequests> = {
    officialForms: () => host.officialPages.forms,
    encode,
    decode,
    deflateBase64: (text) => deflateSync(text).toString('base64'),
    downloadAsset: (fileName) => downloadAsset(host, fileName),
    readTextFile: (path) =>
      withPatience(path, () => readFileSync(buildFlags.development ? path : inside(path), 'utf8')),
    writeTextFile: ({ path, text }) => userData.writeTextFile(inside(path), text),
    appendTextFile: ({ path, text }) => withPatience(path, () => appendFileSync(inside(path), text)),
    listFiles: (folder) => listFiles(inside(folder)),
    copyFile: ({ from, to }) => copyFile(inside(from), inside(to)),
    'print-preview-request': async (request) => {
      log('got a print-preview event from main window');
      await openPreviewWindow(host, 'print-preview', request);
    },
    'cover-letter-request': async (request) => {
      log('got a cover-letter-request event from main window');
      await openPreviewWindow(host, 'cover-letter', request);
    },
    'answers-changed': (formNames) => tellPreviewWindows('answers-changed', formNames),
  };
  const modules: Handlers<ModuleRequests> = { callModule };
  return options.moduleAccess ? { ...messages, ...modules } : messages;
}

function listFiles(folder: string): FileEntry[] {
  return readdirSync(folder).flatMap((name) => {
    const file = statSync(join(folder, name), { throwIfNoEntry: false });
    return file?.isFile() ? { name, size: file.size, date: file.mtime.getTime() } : [];
  });
}

async function callModule({ name, member, args }: PayloadOf<ModuleRequests['callModule']>): Promise<unknown> {
  const module = (await import(name)) as Record<string, (...args: unknown[]) => unknown>;
  return module[member]?.(...args);
}

/** The path, when it lies inside the folder; an error otherwise. */
function insideFolder(folder: string, path: string): string {
  const within = relative(folder, resolve(path));
  if (isAbsolute(path) && !isAbsolute(within) && within.split(sep)[0] !== '..') return join(folder, within);
  throw new Error(`${path} lies outside the user-data folder`);
}
