/** What goes back for an HTTP request. */
export interface Answer {
  status: number;
  type: string;
  body: Uint8Array | string;
  /** True when the same address answers the same for ever. */
  isFixed?: boolean;
}

export const jsonAnswer = (value: object): Answer => ({
  status: 200,
  type: 'application/json',
  body: JSON.stringify(value),
});

export const textAnswer = (status: number, text: string): Answer => ({
  status,
  type: 'text/plain; charset=utf-8',
  body: text,
});
