import type { Reward } from '../../../../content/catalogue/rewards';
import type { Performer } from '../../../../src/features/plaza/stage/records';
import { DropTypes } from '../../../../src/names/DropTypes';
import { LaolunsiType } from '../../../../src/names/society/plazaScenes';
import { type Person, personOf } from '../../../world/people';
import { HOUR } from '../../../world/time/periods';
import { drawnIn } from '../../../world/trade/draws';
import type { World } from '../../../world/World';
import { curtainOf, type Show } from './programme';

/** A prize of this quality puts its winner into the shows of the next hour, with so many of his best. */
const LUCK = { quality: 5, lasts: HOUR, shown: 3 };

/** The feats that are draws: what counts for each, and how it is shown. */
const DRAWS: Partial<Record<LaolunsiType, [dropType: number, show: (prizes: Reward[]) => Partial<Performer>]>> = {
  [LaolunsiType.memberCall]: [DropTypes.Member, cards => ({ cards })],
  [LaolunsiType.equipCall]: [DropTypes.Equip, equips => ({ equips })],
  [LaolunsiType.coach]: [DropTypes.coach, coaches => ({ coaches })],
};

export const performerOf = ({ playerId, name, avatar, serverName }: Person, feat: Partial<Performer>): Performer => ({
  playerId,
  playerName: name,
  avatar,
  serverName,
  ...feat,
});

/** The players who have earned a place in a show with a kind of feat. Once it has begun, nobody is added. */
export function luckyPlayers(world: World, show: Show, type: LaolunsiType): Performer[] {
  if (!DRAWS[type]) return [];
  const [dropType, showPrizes] = DRAWS[type];
  const end = curtainOf(show);
  return world.allAccounts().flatMap(account => {
    const prizes = drawnIn(account, { start: end - LUCK.lasts, end })
      .filter(prize => prize.dropType === dropType && prize.quality >= LUCK.quality)
      .sort((a, b) => b.quality - a.quality);
    return prizes.length > 0 ? [performerOf(personOf(account), showPrizes(prizes.slice(0, LUCK.shown)))] : [];
  });
}
