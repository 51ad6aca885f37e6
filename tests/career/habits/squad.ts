import type { CardRecord } from '../../../src/model/records/squad/CardRecord';
import { FuncId } from '../../../src/names/FuncId';
import { ANY_PLAYER, ITEM_MATERIAL, paysFor, type StarCost } from '../../../src/names/squad/growth';
import type { Manager } from '../Manager';

/** He lets no starter get further ahead of the lowest. */
const LEVELS_AT_ONCE = 5;
/** Better cards he keeps for the pitch, and as copies. */
const BEST_FODDER = 4;

export const rosterOf = (manager: Manager): CardRecord[] => manager.ask('member@getList').memberList;

export const startersIn = (roster: CardRecord[]): CardRecord[] => roster.filter(({ group }) => group === 1);

const detailOf = (manager: Manager, { playerMemberId }: CardRecord) =>
  manager.ask('member@getMemberInfo', { playerMemberId });

/** What a card may come to, levels apart. */
const promiseOf = ({ quality, star }: CardRecord) => quality + star / 6;

/** A more promising card of the bench takes over the levels of the weakest starter of his position, and then his place. */
export function pickTeam(manager: Manager): void {
  const roster = rosterOf(manager);
  const starters = startersIn(roster).sort((a, b) => promiseOf(a) - promiseOf(b));
  const playing = new Set(starters.map(({ memberId }) => memberId));
  for (const starter of starters) {
    const [heir] = roster
      .filter(card => card.memberType === starter.memberType && !playing.has(card.memberId))
      .sort((a, b) => promiseOf(b) - promiseOf(a));
    if (!heir || heir.quality <= starter.quality || heir.memberLv >= starter.memberLv) continue;
    playing.add(heir.memberId);
    manager.attempt('equip@takeOffAllEquip', { pmId: starter.playerMemberId });
    manager.ask('member@exchangeMember', { fromId: starter.playerMemberId, toId: heir.playerMemberId });
  }
  if (!manager.seesDot('autoFormation')) return;
  manager.ask('formation@getPowerFormationInfo');
  manager.ask('formation@oneKeyChange');
}

/** Raises a starter towards a level, and breaks his cap when he is at it. Answers whether he has gained. */
function trainOne(manager: Manager, card: CardRecord, towards: number): boolean {
  const { playerMemberId, memberLv } = card;
  const { targetUpLv, nextBreakLv, nextBreakLeagueLv, leagueLv, nextBreakLvCost, avatarList } = detailOf(manager, card);
  const skin = avatarList.filter(({ unlock }) => unlock).at(-1);
  if (skin && !skin.equip) manager.ask('member@saveAvatar', { pmId: playerMemberId, id: skin.id });
  const lv = Math.min(targetUpLv, towards);
  if (lv > memberLv) manager.ask('member@upMemberLv', { playerMemberId, lv });
  const mayBreak = lv === nextBreakLv && nextBreakLeagueLv >= 0 && nextBreakLeagueLv <= leagueLv;
  const breaks = mayBreak && manager.affords(nextBreakLvCost[0]);
  if (breaks) manager.ask('member@memberBreak', { playerMemberId });
  card.memberLv = Math.max(lv, memberLv);
  return breaks || lv > memberLv;
}

/** The lowest starter goes first, until none gets any further. */
export function train(manager: Manager): void {
  const growing = startersIn(rosterOf(manager));
  while (growing.length > 0) {
    const [lowest] = growing.sort((a, b) => a.memberLv - b.memberLv);
    const towards = lowest.memberLv + LEVELS_AT_ONCE;
    const hasGained = trainOne(manager, lowest, towards);
    if (!hasGained || lowest.memberLv < towards) growing.shift();
  }
}

/** The ids that pay for a step of this player, as requests name them; nothing when the bench lacks them. */
export function materialsFor(roster: CardRecord[], costs: StarCost[], memberId: number, standIns = 0) {
  const spare = roster
    .filter(({ group, appointType }) => !group && !appointType)
    .flatMap(card => Array<CardRecord>(card.overlapNum).fill(card))
    .sort((a, b) => a.maxQuality - b.maxQuality);
  const idsFor = (cost: StarCost) => {
    if (cost.sp === 1 && standIns >= cost.num) return Array<number>(cost.num).fill(ITEM_MATERIAL);
    const isFodder = (card: CardRecord) => cost.memberType !== ANY_PLAYER || card.quality <= BEST_FODDER;
    const chosen = spare.filter(card => isFodder(card) && paysFor(card, cost, memberId)).slice(0, cost.num);
    for (const card of chosen) spare.splice(spare.indexOf(card), 1);
    return chosen.map(({ playerMemberId }) => playerMemberId);
  };
  const groups = costs.map(idsFor);
  return costs.length > 0 && groups.every((ids, k) => ids.length === costs[k].num) ? groups.join(';') : undefined;
}

/** Answers whether he has gained a star. */
export function raiseStar(manager: Manager, roster: CardRecord[], card: CardRecord): boolean {
  const others = roster.map(one => (one === card ? { ...one, overlapNum: one.overlapNum - 1 } : one));
  const consumerIds = materialsFor(others, detailOf(manager, card).upStarCost, card.memberId);
  if (consumerIds) manager.ask('member@upMemberStar', { playerMemberId: card.playerMemberId, consumerIds });
  return Boolean(consumerIds);
}

/** Plain cards are merged into better material, which goes into the stars of the best starters. */
export function raiseStars(manager: Manager): void {
  if (!manager.isOpen(FuncId.AutoUp)) return;
  const { consumerIds, playerUnitIds } = manager.ask('member@previewAutoQuality');
  if (consumerIds) manager.ask('member@autoUpMemberQuality', { consumerIds, playerMemberIds: playerUnitIds });
  let roster = rosterOf(manager);
  for (const starter of startersIn(roster).sort((a, b) => b.quality - a.quality || a.star - b.star))
    if (raiseStar(manager, roster, starter)) roster = rosterOf(manager);
}

export function studyFormation(manager: Manager): void {
  if (!manager.seesDot('fmLv')) return;
  manager.repeat('fm@upLv', { id: manager.ask('formation@getPowerFormationInfo').formationId });
}
