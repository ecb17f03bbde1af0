/** What a page asks of the host: for each type of request, a function from what it carries to its answer. */
export type Requests<All> = { [Type in keyof All]: (payload: never) => unknown };

export type PayloadOf<Request> = Request extends (payload: infer Payload) => unknown ? Payload : never;
export type AnswerTo<Request> = Request extends (payload: never) => infer Answer ? Answer : never;

/** The host's side of them. */
export type Handlers<All> = {
  readonly [Type in keyof All]: (payload: PayloadOf<All[Type]>) => AnswerTo<All[Type]> | Promise<AnswerTo<All[Type]>>;
};

/** What every window's page asks of its own accord. */
export interface WindowRequests {
  'desktop:menu': (place: { menu: number; entry: number }) => void;
  'desktop:hotkey': (hotkey: string) => void;
  'desktop:follow': (address: string) => void;
}
