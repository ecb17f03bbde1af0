const tries = 3;

export class HttpError extends Error {
  constructor(readonly status: number) {
    super(`HTTP status ${status}`);
  }
}

export interface JsonRequest {
  body?: unknown;
  headers?: Record<string, string>;
  /** How long the answer may take to begin, in milliseconds. */
  timeOut?: number;
}

/**
 * Asks again after a failure that may pass: no connection, no answer in time, an error of the server. What was taken
 * with an unreadable answer is not sent twice.
 */
export async function requestJson(
  fetch: typeof window.fetch,
  address: string,
  request: JsonRequest = {},
): Promise<unknown> {
  for (let left = tries - 1; ; left--) {
    try {
      return await requestOnce(fetch, address, request);
    } catch (error) {
      const isFinal = error instanceof HttpError ? error.status < 500 : error instanceof SyntaxError;
      if (isFinal || left === 0) throw error;
    }
  }
}

async function requestOnce(fetch: typeof window.fetch, address: string, { body, headers, timeOut }: JsonRequest) {
  const abort = new AbortController();
  const timer = timeOut && setTimeout(() => abort.abort(new Error('no answer in time')), timeOut);
  const init: RequestInit = { headers: { Accept: 'application/json', ...headers }, signal: abort.signal };
  if (body !== undefined) {
    init.method = 'POST';
    init.body = JSON.stringify(body);
    init.headers = { ...init.headers, 'Content-Type': 'application/json' };
  }
  const response = await fetch(address, init).finally(() => clearTimeout(timer));
  if (!response.ok) throw new HttpError(response.status);
  const text = await response.text();
  return text === '' ? null : (JSON.parse(text) as unknown);
}
