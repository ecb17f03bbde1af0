import { startLastCalls, type LastCalls } from './last-calls';

/** Where requests to the host begin, on the page's own origin. */
export const messagePath = '/.desktop/';
export const keyHeader = 'x-window-key';

/** The page's side of the messages between a window and the host. */
export class Channel {
  private lastCalls?: LastCalls;

  constructor(private readonly key: string) {}

  /** Blocks the page until the host has answered. */
  call<Answer>(type: string, payload: unknown = null): Answer {
    const body = JSON.stringify(payload);
    const request = new XMLHttpRequest();
    request.open('POST', messagePath + type, false);
    request.setRequestHeader(keyHeader, this.key);
    try {
      request.send(body);
    } catch (error) {
      if (!this.lastCalls) throw error;
      return read<Answer>(this.lastCalls(messagePath + type, body));
    }
    return read<Answer>({ status: request.status, text: request.responseText });
  }

  /** Lets `call` be answered in `beforeunload` too, when the browser refuses blocking requests. */
  answerLastCalls(): void {
    this.lastCalls = startLastCalls(keyHeader, this.key);
  }

  async ask<Answer>(type: string, payload: unknown = null): Promise<Answer> {
    const response = await fetch(messagePath + type, {
      method: 'POST',
      headers: { [keyHeader]: this.key },
      body: JSON.stringify(payload),
    });
    return read<Answer>({ status: response.status, text: await response.text() });
  }

  /** Resolves once the host has done it, or could not. */
  async tell(type: string, payload: unknown = null): Promise<void> {
    await this.ask(type, payload).catch((error: unknown) => console.error(`${type} did not reach the host:`, error));
  }

  /** Calls the handler for every message of this type that the host sends to this window. */
  on<Payload>(type: string, handler: (payload: Payload) => void): void {
    addEventListener(`desktop:${type}`, (event) => handler((event as CustomEvent<Payload>).detail));
  }
}

function read<Answer>({ status, text }: { status: number; text: string }): Answer {
  if (status !== 200) throw new Error(text || `the host did not answer (${status})`);
  return (JSON.parse(text) as { answer: Answer }).answer;
}
