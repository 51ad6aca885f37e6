import type { DataOf } from '../../../src/net/Replies';
import { BAD_ARGUMENT } from '../../net/Arguments';
import { refuse } from '../../net/Refusal';
import type { Account } from '../Account';
import type { World } from '../World';

/** Gets the text after its beginning. */
type DropAnswer = (account: Account, world: World, rest: string) => DataOf<'guide@drop'>;

const answers = new Map<string, DropAnswer>();

/** "guide@drop" serves several features: each answers the texts with a beginning of its own, such as "member:". */
export function defineDrop(beginning: string, answer: DropAnswer): void {
  answers.set(beginning, answer);
}

export function answerDrop(account: Account, world: World, text: string): DataOf<'guide@drop'> {
  const [beginning, answer] = [...answers].find(([start]) => text.startsWith(start)) ?? refuse(BAD_ARGUMENT);
  return answer(account, world, text.slice(beginning.length));
}
