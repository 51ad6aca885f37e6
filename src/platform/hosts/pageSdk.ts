type Result = (result: never) => void;
type Fields = Record<string, unknown>;

/** The publisher's object on the host's page, as far as the game relies on it. */
export interface PageSdk {
  login(onOk: Result): void;
  pay(order: Fields, onOk?: Result, onFail?: Result): void;
  createRole(role: Fields): void;
  entergame(role: Fields): void;
  roleLevelUp(role: Fields, done: () => void): void;
  /** Plays an advert of the page's choice. */
  external(options: object, done: (result: { isEnded: boolean }) => void): void;
}

/** Absent where the page brings none. */
export const pageSdk = (): PageSdk | undefined => (globalThis as { BXSDK?: PageSdk }).BXSDK;
