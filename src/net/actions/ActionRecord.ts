import type { ServerType } from '../../names/ServerType';

/** A command of a server: its name there, the template of its arguments and the kind of server that takes it. */
export interface ActionRecord {
  /** At most 32 bytes. Blanks count. */
  readonly command: string;
  /** Pairs of a key and "{}", joined by "&", filled in order. */
  readonly args: string;
  /** Read anew at every send: live matches move between kinds of server. */
  serverType: ServerType;
}

/** Makes the records of one kind of server. */
export const toServer =
  (serverType: ServerType) =>
  (command: string, args = ''): ActionRecord => ({ command, args, serverType });
