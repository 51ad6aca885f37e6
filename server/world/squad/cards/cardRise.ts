import type { Account } from '../../Account';
import { keepingStores } from '../../structures/stores';
import { cardOf } from '../roster';
import { attrsOf, battlePointOf } from '../strength';

/**
 * Does something to a card, and tells the client how much stronger he has become. For what is done from the card dialog,
 * behind which the rise of the team is not shown.
 */
export function withRise<T>(account: Account, id: number, act: () => T): T {
  const points = () => battlePointOf(attrsOf(account, cardOf(account, id)));
  const oldBattlePoint = points();
  // He may be in a post.
  const result = keepingStores(account, act);
  const memberBattlePoint = { memberId: cardOf(account, id).memberId, oldBattlePoint, battlePoint: points() };
  if (memberBattlePoint.battlePoint > oldBattlePoint)
    account.world.push(account, 'push@tips', { tips: { memberBattlePoint } });
  return result;
}
