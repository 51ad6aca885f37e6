import { describe, expect, it } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { ClubConst } from '../../../src/names/society/club';
import { refuse } from '../../net/Refusal';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { testAccount } from '../../testing/testAccount';
import { bots } from '../bots/bots';
import { playerOf } from '../player';
import { allClubs, appoint, clubOf, foundClub, joinClub, leaveClub, membersOf, renameClub } from './clubs';
import { deleteFinishedMails, deleteMail, hasOpenMail, mailsOf, readMail, sendMail, takeAttachments } from './mail';
import { Rooms } from './Rooms';
import { placeOf, powerRanking, type Ranking, top } from './rankings';

describe('mail', () => {
  it('gives its attachments once, and is not deleted before', () => {
    const { account, act } = testAccount();
    act(() => sendMail(account, { title: 'news', content: 'a\nb' }));
    expect(mailsOf(account)).toMatchObject([{ id: 2, content: 'a\\nb' }, { id: 1 }]);
    act(() => [1, 2].map(id => readMail(account, id)));
    expect(() => act(() => deleteMail(account, 1))).toThrow('请先领取附件');
    act(() => deleteFinishedMails(account));
    expect([mailsOf(account).length, hasOpenMail(account)]).toEqual([1, true]);
    act(() => takeAttachments(account));
    expect(() => act(() => takeAttachments(account, 1))).toThrow('没有可领取的附件');
    expect([playerOf(account).diam, hasOpenMail(account)]).toEqual([100, false]);
  });

  it('loses no prize when the box runs over', () => {
    const { account, act } = testAccount();
    const prize = { title: 'prize', content: '', items: [itemReward('icon_diam', 1)] };
    for (let n = 0; n < 150; n++) act(() => sendMail(account, n % 3 === 0 ? prize : { title: 'news', content: '' }));
    expect(mailsOf(account)).toHaveLength(100);
    act(() => takeAttachments(account));
    expect(playerOf(account).diam).toBe(150);
  });
});

it('ranks users among bots, and nobody without a score', () => {
  const { account, world } = testAccount('veteran');
  const { rank, score } = placeOf(account, powerRanking);
  expect(rank).toBe(bots.filter(bot => bot.combatPower > score).length + 1);
  expect(top(world, powerRanking, rank).at(-1)?.person.playerId).toBe(account.playerId);
  const few: Ranking = { scoreOf: () => 0, botScore: bot => (bot === bots[5] ? 7 : undefined) };
  expect(top(world, few, 10)).toEqual([{ rank: 1, person: bots[5], score: 7 }]);
  expect(placeOf(account, few).rank).toBe(-1);
});

it('tells those in a room, until they move on or their socket closes', async () => {
  const server = testServer();
  const { world } = server;
  const players = [await TestPlayer.enter(server, 'new'), await TestPlayer.enter(server, 'veteran')];
  const [ann, ben] = world.allAccounts();
  const gone: unknown[] = [];
  const rooms = new Rooms((account, room) => gone.push([account.playerId, room]));
  expect(() => world.run(() => [rooms.join(ann, 1), refuse('no')])).toThrow();
  expect(rooms.present(world, 1)).toEqual([]);
  world.run(() => {
    for (const account of [ann, ann, ben]) rooms.join(account, 1);
    rooms.tell(world, 1, 'push@player', {});
  });
  expect(players.map(player => player.pushed('push@player').length)).toEqual([1, 1]);
  world.run(() => rooms.join(ann, 2));
  ben.link?.close();
  expect(rooms.present(world, 1)).toEqual([]);
  expect(gone).toEqual([
    [ann.playerId, 1],
    [ben.playerId, 1],
  ]);
});

describe('clubs', () => {
  it('admit nobody who is too weak, too many or taken', () => {
    const { account, world, act } = testAccount();
    const join = (index: number) => act(() => joinClub(world, allClubs(world)[index], account.playerId));
    expect(() => join(0)).toThrow('人数已满');
    expect(() => join(3)).toThrow('战力');
    join(1);
    expect(playerOf(account).clubName).toBe(allClubs(world)[1].name);
    expect(() => join(2)).toThrow('已经加入');
  });

  it('have one captain from their founding to their end', () => {
    const { account, world, act } = testAccount();
    const { playerId } = account;
    const free = bots.filter(bot => !clubOf(world, bot.playerId)).map(bot => bot.playerId);
    const club = () => clubOf(world, free[0]) ?? clubOf(world, playerId)!;
    const officers = () => membersOf(world, club()).map(member => [member.playerId, member.pos]);
    expect(() => act(() => foundClub(world, playerId, allClubs(world)[0].name, 'cn'))).toThrow('已被使用');
    act(() => joinClub(world, foundClub(world, playerId, '小镇联盟', 'cn'), free[0]));
    expect(() => act(() => renameClub(world, club(), '<b>'))).toThrow('不能使用');
    expect(() => act(() => appoint(club(), playerId, ClubConst.member))).toThrow('转让');
    act(() => appoint(club(), free[0], ClubConst.cap));
    expect(officers()).toEqual([
      [free[0], ClubConst.cap],
      [playerId, ClubConst.member],
    ]);
    act(() => leaveClub(world, free[0]));
    expect(officers()).toEqual([[playerId, ClubConst.cap]]);
    act(() => leaveClub(world, playerId));
    expect([allClubs(world).length, playerOf(account).clubName]).toEqual([20, '']);
  });

  it('have the veteran from his first login, but not again after he has left', async () => {
    const server = testServer();
    const player = await TestPlayer.enter(server, 'veteran');
    const { playerId, clubName } = player.ask('player@getPlayerInfo');
    const shown = () => player.ask('player@getRemotePlayerInfo', { friendId: playerId }).data.clubInfo;
    expect(shown().name).toBe(clubName);
    server.world.run(() => leaveClub(server.world, playerId));
    expect(shown()).toBeUndefined();
  });

  it('keep the veteran as their captain when his rival comes', async () => {
    const server = testServer();
    const { playerId } = (await TestPlayer.enter(server, 'veteran')).ask('player@getPlayerInfo');
    await TestPlayer.enter(server, 'rival');
    const [captain] = membersOf(server.world, clubOf(server.world, playerId)!);
    expect(captain).toMatchObject({ playerId, pos: ClubConst.cap });
  });
});
