/*
 * Tests the clubs through the requests of two players on one server: rights of each position,
 * quick join, the match for the captaincy and the rental of cards. Each test calls twoPlayers for
 * a fresh server, so nothing carries over between them. What the requests do not offer, such as
 * settling a match without playing it, is done on the world directly inside world.run.
 */
import { expect, it } from 'vitest';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { skipToTask } from '../../world/mainTask';
import { settleLeftMatch } from '../../world/match';
import { allClubs } from '../../world/society/clubs';
import { lineupOf, move, placesOf } from '../../world/squad/lineups';
import { cardsOf, playableCards } from '../../world/squad/roster';
import { DAY } from '../../world/time/periods';

const DENIED = '你没有这个权限';

/** The veteran leads a club; the other has applied to it. */
async function twoPlayers() {
  const server = testServer();
  const [ann, ben] = [await TestPlayer.enter(server, 'new'), await TestPlayer.enter(server, 'veteran')];
  // Applying demands that clubs are open for the account, so the new player is raised in level
  // first.
  ann.ask('gm@gmcommand', { cmd: 'level', param: 30 });
  const [annId, benId] = [ann, ben].map(player => player.ask('player@getPlayerInfo').playerId);
  // Target 0 refuses everybody, so applications already waiting, such as those of bots, cannot be
  // mistaken for ann's.
  ben.ask('club@refuseApply', { targetId: 0 });
  ben.pushed('push@tips');
  ann.ask('club@apply', { clubId: ben.ask('club@getInfo').id });
  return { world: server.world, ann, ben, annId, benId };
}

it('tells the captain of an application, and gives each position only its rights', async () => {
  const { ann, ben, annId, benId } = await twoPlayers();
  expect(ben.pushed('push@tips').at(-1).tips.clubApply).toEqual({ hasApplyTips: true });
  ben.ask('club@acceptApply', { targetId: annId });
  // Position 1 is a plain member, whom a vice captain may kick out. Ann holds it too by now and
  // has to be excluded.
  const { playerId: botId } = ann
    .ask('club@getMemberInfo')
    .memberList.find(({ pos, playerId }: never) => pos === 1 && playerId !== annId);
  // A function, so that the same five requests can be sent again after the promotion. A request
  // that succeeds has no msg and shows as undefined.
  const tries = () =>
    [
      ann.request('club@setNotice', { notice: '你好' }),
      ann.request('club@kickout', { targetId: botId }),
      ann.request('club@kickout', { targetId: benId }),
      ann.request('club@transfer', { targetId: annId }),
      ann.request('club@changeSetting', { name: '新名字', pic: 'fr', autoJoinFlag: 1, condition: '' }),
    ].map(({ data }) => data.msg);
  expect(tries()).toEqual([DENIED, DENIED, DENIED, DENIED, DENIED]);
  ben.ask('club@setPosition', { targetId: annId, position: 10 });
  // Position 10 is vice captain: the notice and the plain member are now within ann's rights. Ben
  // is not lower than ann, and the last two requests need the captain.
  expect(tries()).toEqual([undefined, undefined, DENIED, DENIED, DENIED]);

  ben.ask('club@kickout', { targetId: annId });
  expect(ann.pushed('push@club')).toEqual([{ kickout: true }]);
  expect(ann.ask('club@getInfo')).toEqual({ hasClub: false });
});

it('finds him no club by quick join that asks for more strength than he has', async () => {
  const { world, ann } = await twoPlayers();
  const clubs = allClubs(world);
  world.run(() => {
    // Every club now admits at once, so the strength it asks for is what keeps ann out.
    for (const club of clubs) Object.assign(club, { autoJoin: true, leastPower: 1e9 });
  });
  expect(ann.ask('club@quickJoin')).toEqual({ clubId: 0 });
  // The last club is the one that fits, so the search has to pass over all the others to find it.
  world.run(() => Object.assign(clubs.at(-1)!, { leastPower: 0 }));
  expect(ann.ask('club@quickJoin')).toEqual({ clubId: clubs.at(-1)!.id });
});

it('gives the captaincy to a challenger who wins, and lets him try once a day', async () => {
  const { world, ann, ben, annId, benId } = await twoPlayers();
  ben.ask('club@acceptApply', { targetId: annId });
  // Ben gives the captaincy away so as to be the challenger in what follows.
  ben.ask('club@transfer', { targetId: annId });
  ben.ask('club@getImpeachFormationInfo', { targetId: annId });
  ben.ask('club@createImpeachMatch', { targetId: annId });
  // Ends the match without playing it. The positions below show that ben won, and that the beaten
  // captain falls to plain member.
  world.run(() => settleLeftMatch(world.account(benId)!));
  expect([ann, ben].map(player => player.ask('club@getInfo').myInfo.pos)).toEqual([1, 11]);

  ann.ask('club@createImpeachMatch', { targetId: benId });
  // This request first settles the match that the one before left open. Had ann won it, ben would
  // no longer be captain, and the refusal would be the one for a wrong target.
  expect(ann.refusal('club@createImpeachMatch', { targetId: benId })).toBe('每天只能发起一次弹劾');
  expect(ann.ask('club@getInfo').myInfo.pos).toBe(1);
});

it('lends a copy that can only play, pays the lender, and takes it off the pitch the next day', async () => {
  const { world, ann, ben, annId, benId } = await twoPlayers();
  const renter = world.account(annId)!;
  world.run(() => skipToTask(renter, 4001));
  ben.ask('club@acceptApply', { targetId: annId });
  const listed = ben.ask('clubRent@getInfo').list.map(({ memberId }: never) => memberId);
  // Must not be listed already, or the card put up here could not be told from an earlier one.
  const star = cardsOf(world.account(benId)!).find(card => card.quality >= 4 && !listed.includes(card.memberId))!;
  ben.ask('clubRent@putOnMember', { id: star.id, targetId: 0 });
  const { rentId } = ann.ask('clubRent@getInfo').list.find(({ playerId }: never) => playerId === benId);
  expect(ann.refusal('clubRent@putOffMember', { id: rentId })).toBe('只能下架自己的球员');
  const shown = ann.ask('clubRent@getMemberInfo', { id: rentId });
  const sources = ann.ask('member@getMemberAttr', { playerMemberId: shown.playerMemberId });
  // The renter sees the same attributes by way of the listing as the lender sees on the card
  // itself.
  expect(sources).toEqual(ben.ask('member@getMemberAttr', { playerMemberId: star.id }));
  expect(sources.attrAll).toEqual(shown.mainAttrs);
  ann.ask('clubRent@rentMember', { id: rentId });
  expect(ben.ask('mail@get').mails[0].title).toBe('球员外租奖励');

  const image = playableCards(renter).find(({ isImage }) => isImage)!;
  const { slot } = placesOf(renter, lineupOf(renter))[10];
  // Puts the copy into the eleventh place of the lineup, so that the end of the loan has something
  // to take off the pitch.
  world.run(() => move(renter, { type: 1 }, `${image.id}|${slot.x}|${slot.line}`));
  // The copy plays but is not among ann's own cards, which are still 11.
  expect(ann.ask('member@getList').memberList).toHaveLength(11);
  expect(ann.refusal('clubRent@putOnMember', { id: image.id, targetId: 0 })).toBe('租借的球员只能上场比赛');

  world.moveClock(DAY);
  // The lineup must be exactly the own cards, so the place of the copy has been filled again and
  // not just emptied.
  expect(new Set(lineupOf(renter).ids)).toEqual(new Set(cardsOf(renter).map(({ id }) => id)));
  expect(playableCards(renter)).toHaveLength(11);
});
