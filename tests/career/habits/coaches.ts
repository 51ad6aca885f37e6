/*
 * Seats the best coaches, raises those who sit, and puts talent points to use. The order in
 * keepCoaches matters: the sorted list decides the seats, the seats decide who is raised, and the
 * same list supplies the copies that are used up for stars.
 */
import { FuncId } from '../../../src/names/FuncId';
import type { Manager } from '../Manager';

const NOBODY = 0;

/** The best coaches take the open seats; their copies become stars, and the experience levels. */
export function keepCoaches(manager: Manager): void {
  if (!manager.isOpen(FuncId.CoachGroup)) return;
  const all = manager
    .ask('coach@getList')
    .coachList.sort((a, b) => b.quality - a.quality || b.star - a.star || b.lv - a.lv);
  // Keeps the first record of each coachId, which after the sort is the best copy. No coach can
  // thus take two seats, and a seated coach's other copies are never seated themselves.
  const best = all.filter(coach => all.find(({ coachId }) => coachId === coach.coachId) === coach);
  const [{ coachList: seats }] = manager.ask('coachGroup@getInfo').list;
  // A closed seat, or one for which no coach is left, gets 0: two coaches with ids 12 and 7 for
  // three open seats make 12,7,0.
  const ids = seats.map(({ state }, seat) => (state && best[seat]?.id) || NOBODY);
  // An empty seat's missing id counts as 0 too, so an unchanged line-up sends no update.
  if (ids.some((id, seat) => id !== (seats[seat].id ?? NOBODY)))
    manager.ask('coachGroup@update', { coaches: ids.join() });

  for (const id of ids.filter(one => manager.seesDot('coach', String(one)))) {
    const { coachId, canUpStar, upStarCost, targetUpLv, lv } = manager.ask('coach@getInfo', { id });
    if (targetUpLv > lv) manager.attempt('coach@upLv', { id, lv: targetUpLv });
    if (!canUpStar) continue;
    // Leaves out the coach himself, and takes no more copies than the first cost entry asks for.
    const copies = all.filter(copy => copy.coachId === coachId && copy.id !== id).slice(0, upStarCost[0].num);
    manager.ask('coach@upStar', { id, consumerIds: copies.map(copy => copy.id).join() });
  }
}

/** All points go into the lowest talent. */
export function raiseTalents(manager: Manager): void {
  if (!manager.seesDot('coachHandbook', 'canUpTalent')) return;
  const { list, item } = manager.ask('coachHb@getTalentInfo');
  // The request names the level to reach, not the steps: a talent at level 3 with 4 items in hand
  // asks for level 7.
  const [{ id, lv }] = list.sort((a, b) => a.lv - b.lv);
  manager.attempt('coachHb@upTalent', { param: `${id},${lv + item.currNum}` });
}
