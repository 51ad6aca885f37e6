/*
 * Runs the life of a player's videos: a card with enough stars unlocks one, spent cards activate
 * it and raise its stars, and another player's card carries it for a percentage on his attributes.
 * The `library` slice is the shared state: a missing entry is a locked video, star -1 an unlocked
 * one that is not active, and `pmId` names the carrier. That link is kept on the video, not on the
 * card, so the bonus and the card tie find it through `carriedBy`. A refund must be read before
 * `resetVideo`, which empties the list it is made from.
 */
import { itemReward, type Reward } from '../../../../content/catalogue/rewards';
import { type Video, videoById, videos } from '../../../../content/catalogue/squad/videos';
import type { VideoDetail } from '../../../../src/model/records/squad/VideoRecord';
import { ITEM_MATERIAL, type StarCost, VideoState } from '../../../../src/names/squad/growth';
import { demand, refuse } from '../../../net/Refusal';
import { defineSlice, type Owner } from '../../Owner';
import { take } from '../../rewards';
import { cardOf, cardsOf, defineCardTie, singleCard } from '../roster';
import { defineBonus, scaleAttrs } from '../strength';
import { type Card, playerOn } from './Card';
import { anyCards, canPay, cardRefund, ownCopy, readMaterials, type SpentCard, spendCards } from './cardStars';

/** The level from which a card can carry a video. */
export const VIDEO_LEVEL = 30;
/** What stands in for a special card among the costs. */
export const STAND_IN = 'item_video';
const MAX_STAR = 5;
/** A video is unlocked when a card of its player has so many stars. */
const UNLOCKING_STARS = 2;
/** The `star` of a video that is not active. */
const INACTIVE = -1;

interface OwnVideo {
  star: number;
  /** The card that carries it; 0 for none. */
  pmId: number;
  /**
   * Member and quality of the cards paid so far; together with `standIns` this is what
   * `videoRefund` works from.
   */
  spent: SpentCard[];
  standIns: number;
}

const unlocked = (star = INACTIVE): OwnVideo => ({ star, pmId: 0, spent: [], standIns: 0 });

/** The unlocked videos, by id. */
const library = defineSlice<Record<number, OwnVideo>>('videos', ({ start }) =>
  start === 'veteran'
    ? Object.fromEntries(
        videos.flatMap(({ skill }, n) => (n % 4 === 3 ? [] : [[skill.id, unlocked([INACTIVE, 0, 2][n % 4])]])),
      )
    : {},
);

const videoOf = (skillId: number): Video => videoById(skillId) ?? refuse('找不到该录像');
/**
 * 2 percent at no stars, 7 at five.
 */
const percentAt = (star: number) => 2 + star;
function carriedBy(owner: Owner, { id }: Card): Video | undefined {
  const own = library(owner);
  // A card with id 0 has to be turned away first: `pmId` 0 means no carrier, so the search would
  // otherwise match an idle video.
  return id ? videos.find(({ skill }) => own[skill.id]?.pmId === id) : undefined;
}

function takeOff(owner: Owner, card: Card): void {
  const video = carriedBy(owner, card);
  if (video) library(owner)[video.skill.id].pmId = 0;
}

defineCardTie({
  holds: (owner, card) => carriedBy(owner, card) !== undefined,
  release: takeOff,
  minLv: VIDEO_LEVEL,
  member(owner, card) {
    const { id, name } = carriedBy(owner, card)!.skill;
    return { videoSkill: { id, name, star: library(owner)[id].star } };
  },
});

defineBonus('attrSkill', (owner, card, own) => {
  const video = carriedBy(owner, card);
  return video && scaleAttrs(own, percentAt(library(owner)[video.skill.id].star) / 100);
});

/** What leads from so many stars to the next. */
function costsAt({ player: { memberId } }: Video, star: number): StarCost[] {
  if (star === MAX_STAR) return [];
  // The last number rises every second star: 2 at stars -1 and 0, 3 at 1 and 2, 4 at 3 and 4.
  const costs = [anyCards(memberId, 3, 2 + Math.floor((star + 1) / 2))];
  // Activation, at star -1, goes without this second group. Only the step from 4 to 5 also asks
  // for an own copy, which is put first.
  if (star >= 0) costs.push(anyCards(memberId, 4, 1, 1));
  if (star === MAX_STAR - 1) costs.unshift(ownCopy(memberId));
  return costs;
}

const introAt = ({ skill }: Video, star: number): string =>
  star === INACTIVE ? skill.intro : `${skill.intro}携带者全属性<color=#3A922A>+${percentAt(star)}%</color>。`;

function stateOf(own?: OwnVideo): VideoState {
  if (!own) return VideoState.locked;
  if (own.star === INACTIVE) return VideoState.ready;
  return own.pmId ? VideoState.equipped : VideoState.active;
}

/** Whether the roster has the cards for the next step of an unlocked video. */
function canRaise(owner: Owner, video: Video): boolean {
  const own = library(owner)[video.skill.id];
  // At five stars `costsAt` answers an empty list, so the star is checked before `canPay` is
  // asked.
  return !!own && own.star < MAX_STAR && canPay(owner, costsAt(video, own.star), video.player.memberId);
}

export function videoRecord(owner: Owner, skillId: number): VideoDetail {
  const video = videoOf(skillId);
  const { memberId, name, pic, sp, type, quality } = video.player;
  const own: OwnVideo | undefined = library(owner)[skillId];
  // A locked video is shown with the values of a fresh one: star -1 leads to the costs of
  // activation, and the record gives it as 0.
  const { star, pmId } = own ?? unlocked();
  const carrier = pmId ? playerOn(cardOf(owner, pmId)) : undefined;
  return {
    ...{ skillId, memberId, name, pic, sp, type, quality },
    skillName: video.skill.name,
    skillIntro: video.skill.intro,
    skillIntro1: introAt(video, star),
    skillIntro2: introAt(video, Math.min(star + 1, MAX_STAR)),
    condition: video.condition,
    state: stateOf(own),
    star: Math.max(star, 0),
    maxStar: MAX_STAR,
    canUpStar: Number(canRaise(owner, video)),
    upStarCost: costsAt(video, star),
    equipId: pmId,
    equipMemberName: carrier?.name,
    equipMemberPic: carrier?.pic,
  };
}

export function videoOn(owner: Owner, card: Card): VideoDetail | undefined {
  const video = carriedBy(owner, card);
  return video && videoRecord(owner, video.skill.id);
}

/** Unlocks the video of a card who has come far enough, and answers it. */
export function unlockVideo(owner: Owner, card: Card): VideoDetail | undefined {
  const id = videos.find(({ player }) => player.memberId === card.memberId)?.skill.id;
  // Does nothing for a video already in the library, so repeated calls keep its stars and spent
  // cards.
  if (!id || library(owner)[id] || card.star < UNLOCKING_STARS) return undefined;
  library(owner)[id] = unlocked();
  return videoRecord(owner, id);
}

/**
 * Nobody can carry his own video. The condition is a comma-separated list of types: '1,3' admits
 * types 1 and 3.
 */
const suits = ({ player, condition }: Video, card: Card) =>
  player.memberId !== card.memberId && condition.split(',').includes(String(playerOn(card).type));

export const canEquipVideo = (owner: Owner, card: Card): boolean =>
  card.lv >= VIDEO_LEVEL &&
  videos.some(video => stateOf(library(owner)[video.skill.id]) === VideoState.active && suits(video, card));

/** With the id 0 he takes his video off. */
export function equipVideo(owner: Owner, cardId: number, skillId: number): void {
  const card = singleCard(owner, cardId);
  takeOff(owner, card);
  if (skillId === 0) return;
  demand(suits(videoOf(skillId), card), '该球员不能使用这段录像');
  demand(card.lv >= VIDEO_LEVEL, `球员达到${VIDEO_LEVEL}级后才能使用录像`);
  // Overwriting `pmId` also takes the video from whoever carried it, as an entry has room for one
  // carrier.
  activeVideo(owner, skillId).pmId = cardId;
}

function activeVideo(owner: Owner, skillId: number): OwnVideo {
  const own = library(owner)[skillId];
  // Relies on the order of the `VideoState` values. A missing entry counts as locked, so this also
  // guards the return below.
  demand(stateOf(own) >= VideoState.active, '录像尚未激活');
  return own;
}

/** Activates a video, or gives it a star. Answers the cards that it took. */
export function raiseVideo(owner: Owner, skillId: number, consumerIds: string): Card[] {
  const video = videoOf(skillId);
  const own = library(owner)[skillId] ?? refuse('录像尚未解锁');
  demand(own.star < MAX_STAR, '已达到最高星级');
  const costs = costsAt(video, own.star);
  const groups = readMaterials(consumerIds, costs);
  const spent = spendCards(owner, groups, costs, video.player.memberId);
  const standIns = groups.flat().filter(id => id === ITEM_MATERIAL).length;
  take(owner, [itemReward(STAND_IN, standIns)]);
  own.spent.push(...spent.map(({ memberId, quality }) => ({ memberId, quality })));
  own.standIns += standIns;
  // From -1 this reaches 0, which is the activation; later calls add stars.
  own.star += 1;
  return spent;
}

export function videoRefund(owner: Owner, skillId: number): Reward[] {
  const { spent, standIns } = activeVideo(owner, skillId);
  return [...cardRefund(spent), ...(standIns ? [itemReward(STAND_IN, standIns)] : [])];
}

export function resetVideo(owner: Owner, skillId: number): void {
  // Changes the entry in place, back to star -1 and no carrier. The video stays unlocked and has
  // to be activated again.
  Object.assign(activeVideo(owner, skillId), unlocked());
}

/** What can be done with the videos now: an activation, a star-up. */
export function videoNews(owner: Owner): { hasTips: boolean; hasUpStarTips: boolean } {
  const raisable = videos.filter(video => canRaise(owner, video)).map(({ skill }) => library(owner)[skill.id].star);
  return { hasTips: raisable.includes(INACTIVE), hasUpStarTips: raisable.some(star => star !== INACTIVE) };
}

/** For developers. */
export function activateAllVideos(owner: Owner): void {
  // Active videos keep their stars and carriers; the others get a new entry at 0 stars.
  for (const { skill } of videos)
    if (stateOf(library(owner)[skill.id]) < VideoState.active) library(owner)[skill.id] = unlocked(0);
}

/** For a roster that has its stars from elsewhere. */
export function unlockEarnedVideos(owner: Owner): void {
  for (const card of cardsOf(owner)) unlockVideo(owner, card);
}
