import {
  createServer,
  type IncomingHttpHeaders,
  type IncomingMessage,
  type Server,
  type ServerResponse,
} from 'node:http';
import type { AddressInfo } from 'node:net';
import { inflateSync, deflateSync } from 'node:zlib';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ApiService, GaState } from './api-service';
import { requestJson } from './http';
import { PageInMemory } from './page-in-memory';

interface Received {
  path: string;
  headers: IncomingHttpHeaders;
  body: unknown;
}

const never = 0;
let server: Server;
let received: Received[];
/** What the server answers, by path: statuses, texts or records, one after the other; the last one stays. */
let answers: Record<string, (number | string | object)[]>;
let domain: string;

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  received = [];
  answers = {};
  const respond = async (request: IncomingMessage, response: ServerResponse) => {
    const chunks = await request.toArray();
    const path = request.url!;
    received.push({ path, headers: request.headers, body: JSON.parse(Buffer.concat(chunks).toString() || 'null') });
    const queue = answers[path] ?? [{}];
    const answer = queue.length > 1 ? queue.shift()! : queue[0]!;
    if (answer === never) return;
    response.statusCode = typeof answer === 'number' ? answer : 200;
    response.end(typeof answer === 'object' ? JSON.stringify(answer) : String(answer));
  };
  server = createServer((request, response) => void respond(request, response));
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  domain = `127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterEach(() => {
  server.close();
  server.closeAllConnections();
});

const analytics = () => {
  const commands: unknown[][] = [];
  const ga = Object.assign(
    (...command: unknown[]) => (typeof command[0] === 'function' ? command[0]() : commands.push(command)),
    { getAll: () => [{ get: () => 'made by the tracker' }] },
  );
  return { ga, commands };
};

function service(
  settings: Partial<ConstructorParameters<typeof ApiService>[1]> = {},
  ga?: ReturnType<typeof analytics>,
) {
  const page = Object.assign(new PageInMemory(), {
    fetch: (address: string, init: RequestInit) => fetch(address.replace('https:', 'http:'), init),
    compressionBridge: { deflateBase64: (text: string) => deflateSync(text).toString('base64') },
    ga: ga?.ga,
  });
  return new ApiService(page as never, {
    production: false,
    version: '1.18.62',
    pwkApiDomain: domain,
    currentVersionsJson: `https://${domain}/versions`,
    testMailDomain: 'maker.example',
    analyticsId: 'UA-123456789-1',
    ...settings,
  });
}

const usageEvents = () =>
  received
    .filter(({ path }) => path === '/su')
    .map(({ body }) => JSON.parse(inflateSync(Buffer.from((body as { Body: string }).Body, 'base64')).toString()));

test('a post says who sends it and is tried three times', async () => {
  answers['/feedback'] = [500, 503, { ok: true }];
  const api = service();
  expect(await api.submitFeedback('a@b.example', { stars: 5 })).toEqual({ ok: true });
  expect(received).toHaveLength(3);
  expect(received[2]).toMatchObject({
    body: { Content: { stars: 5 }, RegistrationEmail: 'a@b.example' },
    headers: { 'x-oid': 'linux 6.1', 'x-mid': '00:11:22:33:44:55', 'x-sid': api.sid, 'x-vid': '1.18.62' },
  });
  expect(api.sid).toMatch(/^([0-9a-f]{1,2}:){5}[0-9a-f]{1,2}$/);
});

test('a post that was taken is not sent again, whatever the answer', async () => {
  answers['/feedback'] = ['Thank you'];
  expect(await service().submitFeedback('a@b.example', {})).toBeNull();
  expect(received).toHaveLength(1);
});

test('a post that fails for good is dropped, and no answer reaches the log', async () => {
  answers['/mailchimp'] = [500];
  expect(await service().POST(`https://${domain}/mailchimp`, { EMAIL: 'a@b.example', secret: 'x' })).toBeNull();
  expect(JSON.stringify(vi.mocked(console.warn).mock.calls)).toMatch(/mailchimp.*500/);
  expect(JSON.stringify(vi.mocked(console.warn).mock.calls)).not.toMatch(/secret|a@b/);
});

test('feedback that does not arrive is not taken for sent', async () => {
  answers['/feedback'] = [500];
  await expect(service().submitFeedback('a@b.example', {})).rejects.toThrow('500');
});

test('a server that does not answer in time is asked three times', async () => {
  answers['/slow'] = [never];
  await expect(requestJson(fetch, `http://${domain}/slow`, { timeOut: 200 })).rejects.toThrow('no answer in time');
  expect(received).toHaveLength(3);
});

test.each([
  [{ app: '1.18.62' }, 'up-to-date'],
  [{ app: '1.18.63' }, 'out-of-date'],
  [{ app: '1.19' }, 'unknown'],
  [{}, 'unknown'],
  [404, 'unknown'],
])('the current versions %j mean %s', async (versions, status) => {
  answers['/versions'] = [versions];
  expect(await service().checkCurrentVersion()).toEqual([status, status === 'unknown' ? null : versions]);
});

test('only the first page view that knows the couple carries the registration', async () => {
  const api = service();
  await api.suPV('/a', 'Ana', 'Bo', undefined, 'chat', 3);
  await api.suPV('/b', 'Ana', 'Bo', 'a@b.example', 'chat', 3);
  await api.suPV('/c', 'Ana', 'Bo', 'a@b.example', 'chat', 3);
  await vi.waitFor(() => expect(received).toHaveLength(3));
  const registered = { refreshReg: true, applicantFirstName: 'Ana', sponsorFirstName: 'Bo', email: 'a@b.example' };
  const byUrl = Object.fromEntries(usageEvents().map(({ type, payload }) => [type + payload.url, payload]));
  expect(byUrl['pv/a']).toEqual({ event: 'navigation', url: '/a' });
  expect(byUrl['pv/b']).toEqual({ event: 'navigation', url: '/b', ...registered, chatId: 'chat', ed: 3 });
  expect(byUrl['pv/c']).toEqual({ event: 'navigation', url: '/c' });
});

test('the mailing list hears of complete registrations, and outside production of test addresses only', async () => {
  const api = service();
  await expect(api.mailchimp('Ana', '', 'test1@maker.example', true, 'chat')).rejects.toThrow(
    'could not register user for mailing list',
  );
  await expect(api.mailchimp('Ana', 'Bo', 'ana@maker.example', true, 'chat')).rejects.toThrow('test addresses');
  expect(received).toHaveLength(0);
  await api.mailchimp('Ana', 'Bo', 'TEST1@Maker.example', false, 'chat');
  expect(received[0]!.body).toEqual({
    AFNAME: 'Ana',
    SFNAME: 'Bo',
    EMAIL: 'TEST1@Maker.example',
    WANTSNEWS: 'No',
    chatId: 'chat',
  });
});

test('analytics start once, with the ids of the maker or, without them, of the tracker', async () => {
  answers['/a'] = [404];
  const tracker = analytics();
  const api = service({ production: true }, tracker);
  await Promise.all([api.suReg('a@b.example'), api.suPrint('i-130', 'chat')]);
  expect(api).toMatchObject({ a: 'made by the tracker', ginitted: true, gaState: GaState.GA_READY });
  await api.suPrint('i-485', 'chat');
  expect(received.filter(({ path }) => path === '/a')).toHaveLength(1);
  expect(tracker.commands.map((command) => command[3] ?? command[0])).toEqual([
    'create',
    'set',
    'start',
    'print',
    'registration',
    'print',
  ]);
});

test('without addresses nobody is asked', async () => {
  const tracker = analytics();
  const api = service({ production: true, pwkApiDomain: '', currentVersionsJson: '', analyticsId: '' }, tracker);
  await api.suPV('/a', 'Ana', 'Bo', 'a@b.example', 'chat', 3);
  await api.submitFeedback('a@b.example', {});
  expect(await api.checkCurrentVersion()).toEqual(['unknown', null]);
  expect(received).toHaveLength(0);
  expect(tracker.commands).toHaveLength(0);
});
