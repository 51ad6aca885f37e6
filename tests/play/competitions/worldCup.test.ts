import { expect, it } from 'vitest';
import { book } from '../../../server/features/worldCup/bets';
import { calendar } from '../../../server/features/worldCup/calendar';
import { ownMeeting } from '../../../server/features/worldCup/matches';
import { countryOf } from '../../../server/features/worldCup/signUps';
import { easiestCountry } from '../../../server/features/worldCup/testing';
import { playerOf } from '../../../server/world/player';
import { mailsOf } from '../../../server/world/society/mail';
import { MINUTE } from '../../../server/world/time/periods';
import { keepResult, outcomeOf } from '../../../server/world/tournament';
import { GameModule } from '../../../src/names/GameModule';
import { Outcome } from '../../../src/names/match/battle';
import { beatEverybody } from '../harness/intoMatches';
import { leaveMatch, playMatch, substituteAtHalfTime } from '../harness/match';
import { playGame } from '../harness/playGame';
import { closeRewards, lookInto, toastText } from '../harness/windows';

const game = playGame();
const { world } = game.server;
const [ENTRY, SIGN, ROOM] = ['prefab_worldcup_enter', 'prefab_worldcup_sign/window', 'prefab_worldcup_prepare'];
const CUP = 'prefab_worldcup_cup';
const [GROUP, BETS, BRACKET] = ['xiaozu', 'jingcai', 'taotai'].map(tab => `${CUP}/${tab}/${CUP}_${tab}`);

const gm = (param: string) => game.gm('worldcup', param);

/** Spares the test the luck that a title takes. */
function winNextMatch(): void {
  world.run(() => {
    const { rules, id, host, kickoff } = ownMeeting(game.veteran)!;
    const isHost = host.id === game.veteran.playerId;
    keepResult(rules.edition, id, { score: isHost ? [3, 0] : [0, 3], outcome: isHost ? Outcome.won : Outcome.lost });
    world.whenKept(() => world.moveClock(kickoff + 6 * MINUTE - world.clock.now()));
  });
}

async function reenterCup(): Promise<void> {
  await game.tap(`${CUP}/top/btn_back`);
  await game.tap(`${ENTRY}/cup/btn_cup`);
}

it('signs up for a country, and sees the way up its ladder', async () => {
  await game.enter();
  await game.open('prefab_worldCupTip', GameModule.WorldCup_Tip);
  await game.waitForText('prefab_worldCupTip/window/txt', '报名剩余时间');
  await game.tap('prefab_worldCupTip/window/btn');
  await game.waitFor(`${ENTRY}/sign/btn_sign/redTip`);
  await lookInto(game, `${ENTRY}/btn_reward`, 'prefab_worldMatchReward', '奖励');
  await game.tap(`${ENTRY}/sign/btn_sign`);
  await game.tap(`${SIGN}/grid/btn_sign`);
  expect(await toastText(game)).toBe('请先选择一个国家');

  const { name } = countryOf(easiestCountry(world, 1).countryId);
  await game.tapText(`${SIGN}/grid`, name);
  await game.tap(`${SIGN}/grid/btn_sign`);
  await closeRewards(game);
  await game.waitForText(`${SIGN}/list/label_title`, name);
  await game.tap(`${SIGN}/list/btn_change`);
  await game.tap(`${SIGN}/tabs/btn_round1`);
  expect(game.textOf(`${SIGN}/list/own/label_name`)).toBe('绿茵老将');
  await game.tap(`${SIGN}/btn_close`);
  expect(game.textOf(`${ENTRY}/reward`)).toBeUndefined();
  world.run(() => world.moveClock(calendar.phase(world).cd - MINUTE / 2));
  await game.waitForText(`${ENTRY}/sign/label_stage`, '还剩1分');

  gm('step');
  await game.waitForText(`${ENTRY}/ruwei/label_next`, '第二轮');
  await game.tap(`${ENTRY}/ruwei/btn_enter`);
  await game.waitForText('prefab_worldcup_ruwei/head/label_time', '比赛时间');
  await game.tap('prefab_worldcup_ruwei/head/btn_format');
  await game.tap('prefab_embattle/bot/menu/btn_save');
  await game.advance(1);
});

it('wins the selection, and stands on the list of those who play', async () => {
  await game.tap('prefab_worldcup_ruwei/top/btn_back');
  world.moveClock(7 * MINUTE);
  await game.tap(`${ENTRY}/ruwei/btn_enter`);
  await game.waitForText('prefab_worldcup_ruwei/head/label_time', '代表资格');
  await game.tap('prefab_worldcup_ruwei/top/btn_back');
  await game.tap(`${ENTRY}/btn_memberlist`);
  await game.waitForText('prefab_worldcup_memberlist/window/table', countryOf(easiestCountry(world, 1).countryId).name);
  await game.tap('prefab_worldcup_memberlist/window/btn_close');
});

it('cheers in the room, plays a group match live, and finds it in the table', async () => {
  gm('kickoff 20');
  await game.tap(`${ENTRY}/cup/btn_cup`);
  await game.tap(`${GROUP}/top/btn_enter`);
  await game.tap(`${ROOM}/mid/btn_cheer`);
  await game.tap('prefab_worldcup_cup_guwu_window/window/btn_ok');
  await game.waitFor(`${ROOM}/mid/btn_cheer/sprite_forbid`);
  await game.advance(20);
  expect(await substituteAtHalfTime(game)).toHaveLength(1);
  const { data } = await playMatch(game);
  expect([data.metaData?.hostInfo, data.metaData?.guestInfo]).toContainEqual(
    expect.objectContaining({ countryPic: countryOf(easiestCountry(world, 1).countryId).code, guwuFlag: 1 }),
  );
  await game.advance(1);
  await leaveMatch(game);
  await game.waitForText(`${GROUP}/top/label_round`, '第2轮');
  await lookInto(game, `${GROUP}/btn_matchinfo`, 'prefab_saicheng', '第1轮');
}, 120_000);

it('bets on a match of the knockout, and is paid by its result', async () => {
  for (let round = 2; round <= 5; round++) winNextMatch();
  await reenterCup();
  await game.tap(`${CUP}/bot/btn_jingcai`);
  await game.waitForText(`${BETS}/top/label_tip`, '淘汰赛开始后开放竞猜');
  winNextMatch();
  await game.waitForText(`${BETS}/top/label_tip`, '对阵已产生');
  gm('kickoff 200');
  await reenterCup();
  await game.tap(`${CUP}/bot/btn_jingcai`);
  await game.tap(`${BETS}/top/btn_ticket`);
  await closeRewards(game);
  const tickets = () => world.run(() => playerOf(game.veteran).guessPoint);
  const before = tickets();
  const meeting = world.run(() => book.offer(world).meeting)!;
  await game.tap(`${BETS}/mid/top/btn_support_left`);
  await game.tap(`${CUP}_jingcai_window/window/peilv/btn_all`);
  await game.tap(`${CUP}_jingcai_window/window/btn_ok`);
  await game.waitForText(`${BETS}/top/res/label_num`, `${before - 1000}`);
  await game.type(`${BETS}/mid/dialog/edit`, '<b>加油');
  await game.tap(`${BETS}/mid/dialog/btn_send`);
  await game.waitForText(`${BETS}/mid/dialog/list_view`, '<b>加油');
  await lookInto(game, `${BETS}/mid/top/btn_record`, 'prefab_worldcup_jingcai_record', 'x1000');

  await game.tap(`${CUP}/bot/btn_taotai`);
  await game.waitFor(BRACKET);
  winNextMatch();
  const hasWon = world.run(() => outcomeOf(meeting)?.winner === meeting.host);
  expect(tickets()).toBe(before + (hasWon ? 1000 : -1000));
});

it('plays a match of the knockout live, with its line-up locked, and finds it in the bracket', async () => {
  const ownPage = () =>
    ['32_up', '32_bot']
      .map(half => `${BRACKET}/group_${half}/${CUP}_taotai_${half.replace('_', '')}`)
      .find(path => game.textOf(`${path}/btn_match`));
  // Not every server says how long it still is until a match of the knockout.
  game.setDeviceClock();
  beatEverybody();
  gm('kickoff 10');
  await reenterCup();
  const page = await game.waitFor(ownPage);
  await game.tap(`${page}/btn_match`);
  await game.waitForText(`${ROOM}/mid/btn_format/label_btn`, '阵容已锁定');
  await game.advance(10);
  await playMatch(game);
  await game.advance(1);
  await leaveMatch(game);
  await game.waitFor(() => game.textOf(`${page}/nodes`)!.split('绿茵老将').length === 4);
  expect(game.textOf(`${page}/btn_match`)).toBeUndefined();
  world.moveClock(6 * MINUTE);
}, 120_000);

it('wins the final, takes the prize, and finds the next season open', async () => {
  for (let round = 0; round < 2; round++) winNextMatch();
  await reenterCup();
  await game.waitFor(`${BRACKET}/group_champion/${CUP}_taotai_champion/btn_match`);
  winNextMatch();
  await game.tap(`${CUP}/top/btn_back`);
  await game.waitForText(`${ENTRY}/end/champion/label_name`, '绿茵老将');
  await game.tap(`${ENTRY}/btn_result`);
  await game.waitForText('prefab_matchResult/window/content', '冠军');
  await game.tap('prefab_matchResult/window/btn_close');
  const [prize] = world.run(() => mailsOf(game.veteran));
  expect(prize.items.map(({ pic }) => pic)).toContain('world_cup_champion');

  gm('step');
  await game.waitForText(`${ENTRY}/sign/label_stage`, '第一轮');
});
