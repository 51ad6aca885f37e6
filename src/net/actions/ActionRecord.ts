import type { ServerType } from '../../names/ServerType';

/** A command of a server: its name there, the template of its arguments and the kind of server that takes it. */
export interface ActionRecord<Command extends string = string, Template extends string = string> {
  /** At most 32 bytes. Blanks count. */
  readonly command: Command;
  /** Pairs of a key and "{}", joined by "&", filled in order. */
  readonly args: Template;
  /** Read anew at every send: live matches move between kinds of server. */
  serverType: ServerType;
}

/** Makes the records of one kind of server. */
export const toServer =
  (serverType: ServerType) =>
  <Command extends string, Template extends string = ''>(
    command: Command,
    args = '' as Template,
  ): ActionRecord<Command, NoInfer<Template>> => ({ command, args, serverType });
