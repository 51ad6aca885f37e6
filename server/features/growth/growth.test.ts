/*
 * Plays the growth commands of cards, videos and legends through a test server, and checks the
 * answers as well as the state that the server holds afterwards. The helpers below ask the server
 * anew at each call, so a test that compares before and after has to store the first value before
 * it sends the command. Cards that a test needs are put straight into the world, and cards are
 * compared as sorted lists of player and quality, which leaves their ids out of the comparison.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { playersOf } from '../../../content/catalogue/players';
import { videos } from '../../../content/catalogue/squad/videos';
import type { CardRecord } from '../../../src/model/records/squad/CardRecord';
import type { GreatMemberRecord } from '../../../src/model/records/squad/GreatMemberRecord';
import type { OwnCardDetail } from '../../../src/model/records/squad/GrowthRecord';
import type { VideoDetail } from '../../../src/model/records/squad/VideoRecord';
import { ANY_PLAYER, type StarCost, VideoState } from '../../../src/names/squad/growth';
import type { LocalServer } from '../../LocalServer';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { playerOf } from '../../world/player';
import { addCard } from '../../world/squad/roster';
import { ownTeam } from '../../world/squad/teams';

/**
 * A card's id in the veteran's roster. His place in the team is one lower, hence `members[FORWARD
 * - 1]`.
 */
const FORWARD = 10;
let server: LocalServer;
let player: TestPlayer;

beforeEach(async () => {
  server = testServer();
  player = await TestPlayer.enter(server, 'veteran');
});

/**
 * A function and not a value, because `beforeEach` puts a new server in place before each test.
 */
const account = () => server.world.accountNamed('veteran')!;
const power = () => playerOf(account()).playerBattlePoint;
const roster = (): CardRecord[] => player.ask('member@getList').memberList;
const detail = (playerMemberId: number): OwnCardDetail => player.ask('member@getMemberInfo', { playerMemberId });
/**
 * Goes past the commands and changes the world directly, so nothing is paid. Answers the id of the
 * card, which the commands take as `playerMemberId`.
 */
const add = (memberId: number, copies = 1, quality?: number) =>
  server.world.run(() => addCard(account(), memberId, copies, quality).id);
/**
 * One entry for each copy: a card with `overlapNum` 3 gives three equal strings. Two rosters with
 * the same players therefore compare equal however the copies are stacked.
 */
const holdings = () =>
  roster()
    .flatMap(card => Array(card.overlapNum).fill(`${card.memberId} ${card.quality}`))
    .sort();

/** Gives the cards that pay these costs, and answers their ids as a client sends them. */
function materialsFor(costs: StarCost[], memberId: number): string {
  // `add` runs once for a cost, and its id is repeated `num` times. A cost for any player is paid
  // with a fixed card of quality 2 and the wanted type, other costs with copies of the player
  // himself.
  const idsOf = ({ memberType, type, quality, num }: StarCost) =>
    Array(num).fill(add(memberType === ANY_PLAYER ? playersOf(2, type)[8].memberId : memberId, num, quality));
  // The inner arrays turn into text with commas, so ids [5, 5] and [6] become "5,5;6": a semicolon
  // between costs, a comma between the cards of one cost.
  return costs.map(idsOf).join(';');
}

describe('a card', () => {
  it('grows with every step up to the highest quality, and a reset gives all of it back', () => {
    const { memberId } = playersOf(5, 2)[4];
    const playerMemberId = add(memberId);
    const fresh = detail(playerMemberId);
    // Read before the level is raised, since the reset must bring the experience back to exactly
    // this amount.
    const experience = playerOf(account()).memberExp;
    player.ask('member@upMemberLv', { playerMemberId, lv: 20 });
    player.ask('member@memberBreak', { playerMemberId });
    // Taken after the level and the break but before any material is added, so that the loop can
    // tell the materials from what was there.
    const held = holdings();
    const spent: string[] = [];
    // An empty cost list means that there is no further step. The card is read again after each
    // one, because the next cost depends on it.
    for (let card = detail(playerMemberId); card.upStarCost.length > 0; ) {
      const consumerIds = materialsFor(card.upStarCost, memberId);
      // Collects what `materialsFor` has just added. In the sorted list, `index -
      // all.indexOf(one)` numbers equal entries from 0, and those numbered past the count held
      // earlier are new: with two held and four there now, numbers 2 and 3 are kept.
      spent.push(
        ...holdings().filter(
          (one, index, all) => index - all.indexOf(one) >= held.filter(other => other === one).length,
        ),
      );
      player.ask('member@upMemberStar', { playerMemberId, consumerIds });
      const next = detail(playerMemberId);
      expect(next.battlePoint).toBeGreaterThan(card.battlePoint);
      // Refills the same array, now without the materials and with the card at its new quality, as
      // the base for the next round.
      held.splice(0, held.length, ...holdings());
      card = next;
    }
    expect(detail(playerMemberId)).toMatchObject({ quality: 6, star: 5 });

    // Asked before the reset, as it describes what the card in its grown state would give back.
    const preview = player.ask('member@previewResetMember', { playerMemberId }).reward;
    const { reward } = player.ask('member@resetMember', { playerMemberId });
    // Compares kind and amount alone; the other fields of a shown reward are left out.
    const amounts = (things: { pic: string; num: number }[]) => things.map(({ pic, num }) => [pic, num]);
    expect(amounts(reward)).toEqual(amounts(preview));
    expect(playerOf(account()).memberExp).toBe(experience);
    expect(detail(playerMemberId)).toMatchObject({
      quality: 5,
      star: 0,
      memberLv: 1,
      nextBreakLvCost: fresh.nextBreakLvCost,
    });
    // The grown card counts as quality 6 in `held` and must be back at 5, next to all the
    // materials that the loop noted as spent.
    expect(holdings()).toEqual(
      [...held.map(one => (one === `${memberId} 6` ? `${memberId} 5` : one)), ...spent].sort(),
    );
    expect(player.refusal('member@resetMember', { playerMemberId })).toBe('该球员无需重置');
  });

  it('refuses materials that are foreign, doubled, unfit, in use or himself, and loses none', () => {
    const [fodder, , third] = playersOf(2, 4).slice(5);
    const playerMemberId = add(playersOf(3, 4)[9].memberId);
    const single = add(fodder.memberId);
    // Two stars, paid with one card each, bring him to the step whose cost has two parts: a copy
    // of himself, and two other cards.
    for (const star of [0, 1]) {
      expect(detail(playerMemberId).star).toBe(star);
      player.ask('member@upMemberStar', { playerMemberId, consumerIds: add(third.memberId) });
    }
    const copy = add(detail(playerMemberId).memberId);
    const before = roster();
    // The first two cases leave a cost unpaid. `single` is one card, so naming it twice asks for a
    // copy that does not exist. The id -1 stands for an item that videos accept, but a card's star
    // does not.
    const cases = [
      ['', '请先选好材料'],
      [`${copy};${single}`, '请先选好材料'],
      [`${copy};${single},${single}`, '找不到该球员'],
      [`${copy};${single},9999`, '找不到该球员'],
      [`${copy};${single},-1`, '找不到该球员'],
      [`${copy};${single},${FORWARD}`, '所选材料不符合要求'],
      [`${playerMemberId};${single},${single}`, '球员不能作为自己的材料'],
    ];
    // The second argument of `expect` is printed when a case fails, and so tells which materials
    // were wrong.
    for (const [consumerIds, message] of cases)
      expect(player.refusal('member@upMemberStar', { playerMemberId, consumerIds }), consumerIds).toBe(message);
    // Some cases begin with a valid copy, so this also proves that a refusal does not take the
    // part that was right.
    expect(roster()).toEqual(before);
  });

  it('takes off at a reset what a card of the first level cannot wear', () => {
    // Gives him a legend first, so that the reset has a tie to undo.
    player.ask('greatMember@takeSkill', { playerMemberId: FORWARD, greatMemberId: 7010 });
    player.ask('member@resetMember', { playerMemberId: FORWARD });
    const card = detail(FORWARD);
    expect(card).toMatchObject({ numberSkill: 0, greatMember: 0, group: 1 });
    expect(card.equipInfo.every(slot => slot.isEmpty)).toBe(true);
  });

  it('wears only skins that are his and owned, and gains by them', () => {
    const { avatarList } = detail(FORWARD);
    // Finds one skin that he owns and one that he doesn't, passing over entries without an
    // `avatar`.
    const [owned, locked] = [true, false].map(
      unlock => avatarList.find(skin => skin.avatar && skin.unlock === unlock)!,
    );
    const before = power();
    expect(player.refusal('member@saveAvatar', { pmId: FORWARD, id: locked.id })).toBe('尚未获得该皮肤');
    // The skin is owned, but by another card than 1; the answer is the same as for a locked one.
    expect(player.refusal('member@saveAvatar', { pmId: 1, id: owned.id })).toBe('尚未获得该皮肤');
    player.ask('member@saveAvatar', { pmId: FORWARD, id: owned.id });
    expect(power()).toBeGreaterThan(before);
  });
});

it('advances only spare cards, and only as previewed', () => {
  // Cards that can have stars, or that are in group 1, must come through the automatic advance
  // untouched.
  const precious = () => roster().filter(card => card.maxStar > 0 || card.group === 1);
  const before = precious();
  // Becomes outdated on purpose: the three cards added next change what can be advanced, and the
  // server must notice.
  const stale = player.ask('member@previewAutoQuality');
  add(playersOf(2, 0)[3].memberId, 3);
  // The preview calls the ids `playerUnitIds`, while the command expects `playerMemberIds`. It
  // uses `request` because the refusal's `msg` is read from the answer.
  const advance = ({ consumerIds, playerUnitIds }: typeof stale) =>
    player.request('member@autoUpMemberQuality', { consumerIds, playerMemberIds: playerUnitIds }).data;
  expect(advance(stale).msg).toBe('球员已有变动，请重新打开');
  const preview = player.ask('member@previewAutoQuality');
  const count = holdings().length;
  const gained = preview.rewards.reduce((sum: number, { num }: { num: number }) => sum + num, 0);
  advance(preview);
  // The roster shrinks by two for each card gained, as when three go in and one comes out: 4
  // gained means 8 entries fewer.
  expect(holdings().length).toBe(count - 2 * gained);
  expect(precious()).toEqual(before);
});

describe('a video', () => {
  const video = (skillId: number): VideoDetail => player.ask('videoskill@getSkillInfo', { skillId });
  // Asks for the videos one by one and takes the first in this state. Condition '3,4' is one that
  // card FORWARD meets and card 1 does not, which the equip checks rely on.
  const find = (state: VideoState): VideoDetail =>
    videos.map(({ skill }) => video(skill.id)).find(one => one.state === state && one.condition === '3,4')!;

  it('takes an item for a special card only, reaches the match, and gives all back', () => {
    const { skillId, upStarCost, memberId } = find(VideoState.ready);
    expect(player.refusal('videoskill@equip', { skillId, pmId: FORWARD })).toBe('录像尚未激活');
    expect(player.refusal('videoskill@upStar', { skillId, consumerIds: '-1,-1' })).toBe('找不到该球员');
    const consumerIds = materialsFor(upStarCost, memberId);
    // Both sets of materials are added before the snapshot below. Added later, they would make the
    // lists differ after the reset.
    const next = materialsFor(upStarCost, memberId);
    const [cards, items] = [holdings(), player.ask('member@getMemberItemInfo', { type: 4 })];
    player.ask('videoskill@upStar', { skillId, consumerIds });
    // The first raise activates the video at star 0, this one brings it to star 1. Cards pay the
    // first cost and the item, as -1, the second.
    player.ask('videoskill@upStar', { skillId, consumerIds: `${next};-1` });
    expect(player.refusal('videoskill@equip', { skillId, pmId: 1 })).toBe('该球员不能使用这段录像');
    const before = power();
    player.ask('videoskill@equip', { skillId, pmId: FORWARD });
    expect(power()).toBeGreaterThan(before);
    expect(ownTeam(account()).members[FORWARD - 1].videoSkill).toMatchObject({ id: skillId, star: 1 });

    player.ask('videoskill@reset', { skillId });
    // Equal power shows that the reset has also taken the video off the card.
    expect([holdings(), player.ask('member@getMemberItemInfo', { type: 4 }), power()]).toEqual([cards, items, before]);
    expect(video(skillId).state).toBe(VideoState.ready);
  });

  it('is unlocked by the second star of its player', () => {
    const { skillId, memberId } = find(VideoState.locked);
    const playerMemberId = add(memberId);
    // Reads the cost again at each call, since the second star may ask for other materials than
    // the first.
    const starUp = () =>
      player.ask('member@upMemberStar', {
        playerMemberId,
        consumerIds: materialsFor(detail(playerMemberId).upStarCost, memberId),
      });
    expect(starUp().videoSkill).toBeUndefined();
    expect(starUp().videoSkill).toMatchObject({ skillId, state: VideoState.ready });
  });
});

it('keeps the locked line of a refining, and changes the player only when it replaces the traits', () => {
  // This legend is refused for card FORWARD and accepted for card 2, whose position fits.
  const greatMemberId = 7003;
  const legend = (): GreatMemberRecord => player.ask('greatMember@getOneInfo', { greatMemberId });
  expect(player.refusal('greatMember@takeSkill', { playerMemberId: FORWARD, greatMemberId })).toBe(
    '只能与同位置的球员羁绊',
  );
  player.ask('greatMember@takeSkill', { playerMemberId: 2, greatMemberId });
  // The first entry of `skillInfo` is the played skill, the one whose half can be switched.
  player.ask('greatMember@updateSkillParam', { greatMemberId, skillId: legend().skillInfo[0].skillId, param: 2 });
  expect(ownTeam(account()).members[1].greatMember).toMatchObject({ id: greatMemberId, half: 2 });
  const before = detail(2).mainAttrs;
  expect(player.refusal('greatMember@refine', { greatMemberId, position: 1 })).toBe('没有可以锁定的特性');
  player.ask('greatMember@refine', { greatMemberId, position: 0 });
  const first = legend();
  player.ask('greatMember@refine', { greatMemberId, position: 2 });
  expect(legend()).toMatchObject({
    refinedIntro2: first.refinedIntro2,
    itemCost: { currNum: first.itemCost.currNum - 1 },
  });
  // Results of a refining wait beside the traits in force, so the card's attributes stay as they
  // were until `replace`.
  expect(detail(2).mainAttrs).toEqual(before);
  player.ask('greatMember@replace', { greatMemberId });
  expect(legend().featureIntro2).toBe(first.refinedIntro2);
  expect(detail(2).mainAttrs).not.toEqual(before);
  expect(player.refusal('greatMember@replace', { greatMemberId })).toBe('请先洗炼');
});
