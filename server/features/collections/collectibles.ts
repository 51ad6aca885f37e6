/*
 * Shows the collectibles on two tabs, the ball on the first and the set of treasures on the
 * second. Opening the list clears the news that the tip passes on.
 */
import { BALL, effectsOf, TREASURES } from '../../../content/catalogue/squad/collectibles';
import type { CollectibleRecord } from '../../../src/squad/cangpin/records';
import { register } from '../../net/registry';
import { cabinet, hasCollectible } from '../../world/squad/collectibles';
import { defineTip } from '../../world/tips';

register('collection@getInfo', ({ account }) => {
  // The ball must stay first, since the destructuring takes it off and leaves the rest as the set.
  const [ball, ...subCollection] = [BALL, ...TREASURES.pieces].map(thing => ({
    name: thing.name,
    intro: thing.intro,
    have: Number(hasCollectible(account, thing)),
    ...effectsOf(thing),
  }));
  const list: CollectibleRecord[] = [
    { ...ball, tab: 1, addAttr: BALL.points },
    { tab: 2, name: TREASURES.name, subCollection, suitIntro: `集齐四件：全体球员全属性提高${TREASURES.percent}%` },
  ];
  cabinet(account).news = 0;
  return { list };
});

defineTip('collection', account => ({ tab: cabinet(account).news }));
