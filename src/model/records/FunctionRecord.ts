import type { FuncId } from '../../names/FuncId';

/** Whether one function of the game is open, and what its lock shows while it is not. */
export interface FunctionRecord {
  id: FuncId;
  name: string;
  isOpen: boolean;
  /** The function also waits for a day after the server's opening. */
  isDateOpen?: boolean;
  openIntro: string;
  /** The date it waits for; empty when there is none. */
  openIntro2: string;
}

declare module '../../net/Replies' {
  interface Replies {
    /** With `isRepeat` it tells all after a reconnection, also what the client knows. */
    'push@openFunction': { openFunction?: { functionOpen: FunctionRecord[] }; isRepeat?: boolean };
  }
}
