/*
 * Keeps the lasting state of the penalty game for each owner and lists who may shoot for him. The
 * level in that state decides both which candidates are unlocked and how much progress a card
 * costs, so both are worked out anew on each call and not stored.
 */
import { playerById } from '../../../../content/catalogue/players';
import { greatMembers } from '../../../../content/catalogue/squad/greatMembers';
import type { Candidate } from '../../../../src/activities/penalty/records';
import { ShooterKind } from '../../../../src/names/activities/penalty';
import { defineSlice, type Owner } from '../../../world/Owner';
import { MAX_LEGEND_STAR, piecesAt, progressWith } from '../../../world/squad/greatMembers';
import { cardsOf } from '../../../world/squad/roster';
import { canShoot, greatLevel, playerLevel, progressFor } from './levels';

/** It outlasts the weeks of the activity. */
export const penaltyOf = defineSlice('penalty', ({ start }) => ({
  lv: start === 'veteran' ? 5 : 1,
  exp: 0,
  skills: 0,
  misses: 0,
  shooter: null as { kind: ShooterKind; id: number } | null,
  /** By the player's id in the catalogue. */
  progress: {} as Record<number, number>,
}));

/**
 * The id must belong to a player of quality 3 to 6, or the lookup throws. The answer falls as the
 * level rises: for quality 6 it is 160 at first, then 144, 128 and 112 from levels 4, 8 and 10.
 */
export const maxProgressOf = (owner: Owner, memberId: number): number =>
  progressFor(playerById(memberId)!.quality, penaltyOf(owner).lv);

/** The players of the squad, each with his highest card, and all great members. */
export function candidatesOf(owner: Owner): Candidate[] {
  const { lv, progress } = penaltyOf(owner);
  const lock = (needLv: number) => ({ needLv, penaltyState: Number(lv >= needLv) });
  // Sorted upwards, the last card of a player overwrites his lower ones in the map, so of levels
  // 10 and 40 the 40 stays. The copy keeps the sort from reordering the roster itself.
  const cards = new Map([...cardsOf(owner)].sort((a, b) => a.lv - b.lv).map(card => [card.memberId, card]));
  const players = [...cards.values()].flatMap(({ memberId, lv: memberLv, star }): Candidate[] => {
    const { name, pic, quality, sp, type } = playerById(memberId)!;
    // This must come before the lines below, which look up level and progress by quality and would
    // throw for one that has no entry.
    if (!canShoot(quality)) return [];
    const way = {
      process: progress[memberId] ?? 0,
      maxProcess: maxProgressOf(owner, memberId),
      ...lock(playerLevel(quality)),
    };
    return [{ penaltyMemberType: ShooterKind.role, memberId, name, pic, quality, sp, type, memberLv, star, ...way }];
  });
  const greats = greatMembers.map(({ id, name, pic, type, quality }): Candidate => {
    const { star, pieces } = progressWith(owner, id);
    const way = { star: Math.max(0, star), maxStar: MAX_LEGEND_STAR, ownedPiece: pieces, piece: piecesAt(star) };
    return {
      penaltyMemberType: ShooterKind.mingrentang,
      greatMemberId: id,
      name,
      pic,
      type,
      ...way,
      ...lock(greatLevel(quality)),
    };
  });
  return [...players, ...greats];
}
