import { demand, refuse } from '../net/Refusal';
import type { Account } from './Account';
import type { World } from './World';

/** What "gm NAME PARAM" does in the client's developer console. A list that it answers is shown as rewards. */
export type ConsoleCommand = (account: Account, world: World, param: string) => unknown;

/** What a command answers to give the console more than rewards: a match to play, for instance. */
export class ConsoleReply {
  constructor(readonly data: object) {}
}

const commands = new Map<string, ConsoleCommand>();

/** Adds a command for developers: a way to bring about what a player would have to work or wait for. */
export function defineCommand(name: string, command: ConsoleCommand): void {
  if (commands.has(name)) throw new Error(`Two commands are named ${name}.`);
  commands.set(name, command);
}

/** The list is too long for a toast: a `msg` stays in the console. */
defineCommand('help', () => new ConsoleReply({ msg: `可用指令：${[...commands.keys()].sort().join('、')}` }));

export function runCommand(name: string, account: Account, world: World, param: string): object {
  demand(world.allowsCommands, '本服务器未开放GM指令');
  const command = commands.get(name) ?? refuse('没有这条指令，gm help all 会列出全部');
  const answer = command(account, world, param);
  if (Array.isArray(answer)) return { reward: answer };
  return answer instanceof ConsoleReply ? answer.data : {};
}

export function readAmount(text: string): number {
  demand(/^\d{1,9}$/.test(text), '请输入数量');
  return Number(text);
}
