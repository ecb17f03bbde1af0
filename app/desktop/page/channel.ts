import type { AnswerTo, PayloadOf, Requests, WindowRequests } from '../requests';
import { startLastCalls, type LastCalls } from './last-calls';

/** Where requests to the host begin, on the page's own origin. */
export const messagePath = '/.desktop/';
export const keyHeader = 'x-window-key';

/** The page's side of the messages between a window and the host. `Asked` are the requests, `Heard` what it is told. */
export class Channel<Asked extends Requests<Asked> = WindowRequests, Heard = object> {
  private lastCalls?: LastCalls;

  constructor(private readonly key: string) {}

  /** Blocks the page until the host has answered. */
  call<Type extends keyof Asked & string>(type: Type, payload: PayloadOf<Asked[Type]>): AnswerTo<Asked[Type]> {
    const body = JSON.stringify(payload);
    const request = new XMLHttpRequest();
    request.open('POST', messagePath + type, false);
    request.setRequestHeader(keyHeader, this.key);
    try {
      request.send(body);
    } catch (error) {
      if (!this.lastCalls) throw error;
      return read(this.lastCalls(messagePath + type, body));
    }
    return read({ status: request.status, text: request.responseText });
  }

  /** Lets `call` be answered in `beforeunload` too, when the browser refuses blocking requests. */
  answerLastCalls(): void {
    this.lastCalls = startLastCalls(keyHeader, this.key);
  }

  async ask<Type extends keyof Asked & string>(
    type: Type,
    payload: PayloadOf<Asked[Type]>,
  ): Promise<AnswerTo<Asked[Type]>> {
    const response = await fetch(messagePath + type, {
      method: 'POST',
      headers: { [keyHeader]: this.key },
      body: JSON.stringify(payload),
    });
    return read({ status: response.status, text: await response.text() });
  }

  /** Resolves once the host has done it, or could not. */
  async tell<Type extends keyof Asked & string>(type: Type, payload: PayloadOf<Asked[Type]>): Promise<void> {
    await this.ask(type, payload).catch((error: unknown) => console.error(`${type} did not reach the host:`, error));
  }

  /** Calls the handler for every message of this type that the host sends to this window. */
  on<Type extends keyof Heard & string>(type: Type, handler: (payload: Heard[Type]) => void): void {
    addEventListener(`desktop:${type}`, (event) => handler((event as CustomEvent<Heard[Type]>).detail));
  }
}

function read<Answer>({ status, text }: { status: number; text: string }): Answer {
  if (status !== 200) throw new Error(text || `the host did not answer (${status})`);
  return (JSON.parse(text) as { answer: Answer }).answer;
}
