import { describe, expect, it } from 'vitest';
import { cupCalendar, cups } from '../../../server/features/cups/cup/Cup';
import { leagues } from '../../../server/features/cups/league/ClubLeague';
import { visitedMatch } from '../../../server/world/match/running/liveMatches';
import { playerOf } from '../../../server/world/player';
import { mailsOf } from '../../../server/world/society/mail';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { gcore } from '../../../src/core/gcore';
import { RichText } from '../../../src/engine/draw/richtext/RichText';
import { Sprite } from '../../../src/engine/draw/sprite/Sprite';
import { FINALS } from '../../../src/names/competitions/cup';
import { GameModule } from '../../../src/names/GameModule';
import { findNode, shows } from '../harness/findNode';
import { beatEverybody } from '../harness/intoMatches';
import { finishMatch, openedMatch, runningMatch, substituteAtHalfTime } from '../harness/match';
import { playGame } from '../harness/playGame';
import { closeRewards, lookInto, toastText } from '../harness/windows';

const game = playGame();
const { world } = game.server;
const mails = (title: RegExp) => world.run(() => mailsOf(game.veteran).filter(mail => title.test(mail.title)));

async function gm(name: string, ...params: string[]): Promise<void> {
  for (const param of params) game.gm(name, param);
  await game.advance(0.5);
}

/** Opens an entry anew, as the hub or a notice does. */
async function enter(prefab: string, module: string, ...args: unknown[]): Promise<void> {
  gcore.uiMgr.closeAllDialog();
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  await game.open(prefab, module, ...args);
  await game.waitFor(`${prefab}/corners`);
}

async function saveLineup(button: string): Promise<void> {
  await game.tap(button);
  await game.tapText('prefab_embattle', '保存');
  await game.waitFor(() => !shows('prefab_embattle'));
}

beatEverybody();

it('announces both competitions once a day, and leads into them', async () => {
  await game.enter();
  await gm('generation', '2');
  await game.tap('prefab_spmatchTip/window/btn_close');
  await game.tap('prefab_kfmatchTip/window/btn');
  await game.waitFor('prefab_kfmatch_enter2/mid/sign');
});

describe.each([
  ['2', '2'],
  ['1', ''],
])('the club league of generation %s', (generation, suffix) => {
  const entry = `prefab_kfmatch_enter${suffix}`;
  const page = `prefab_kfmatch_match${suffix}/fixture`;
  const room = `prefab_kfmatch_prepare${suffix}`;

  it('takes a sign-up once', async () => {
    await enter(entry, GameModule.KF_Match_Enter);
    await gm('generation', generation);
    await game.tap(`${entry}/mid/sign/btn_sign`);
    expect(await toastText(game)).toBe('报名成功');
    await game.tap(`${entry}/mid/sign/btn_sign`);
    expect(await toastText(game)).toBe('已报名');
    await lookInto(game, `${entry}/corners/btn_reward`, `prefab_matchReward${suffix}`, '300');
  });

  it('waits in the room, also for who looks elsewhere, and plays the match live, with a change at half time', async () => {
    await gm('clubleague', 'step');
    await enter(entry, GameModule.KF_Match_Enter);
    await game.tap(`${entry}/mid/enter/btn_enter`);
    await lookInto(game, `${page}/btn_matchinfo`, `prefab_saicheng${suffix}`, '第1轮');
    await lookInto(game, `prefab_kfmatch_match${suffix}/bot/btn_rank`, `prefab_score${suffix}`, '级');
    await game.leave(200);
    await game.tap(`${page}/top/btn_enter`);
    await game.waitFor(() => game.textOf(`${room}/mid/label_countdown`)?.match(/04:[23]\d/));
    await saveLineup(`${room}/mid/btn_format`);
    if (generation === '1') {
      const before = game.textOf(`${room}/mid/cheer`);
      await game.tap(`${room}/mid/btn_cheer`);
      await closeRewards(game);
      expect(game.textOf(`${room}/mid/cheer`)).not.toBe(before);
    }
    await game.leave(240);
    await game.waitFor(runningMatch, 45);
    expect(shows(room)).toBe(false);
    expect(await substituteAtHalfTime(game)).toHaveLength(1);
    await finishMatch(game);
    await game.waitForText(`${page}/top/label_round`, '第2轮');
  }, 120_000);

  if (generation === '1')
    it('lets the captain name another coach player', async () => {
      await game.tap(`${page}/top/btn_coach`);
      await game.tapText('prefab_kfmatch_setcoach', '副队长');
      await game.tap('prefab_kfmatch_setcoach/window/setcoach');
      expect(await toastText(game)).toBe('出战教练已更换');
      await game.tap('prefab_kfmatch_setcoach/window/btn_close');
      await game.waitFor(() => !game.textOf(`${page}/top/label_editor_name`)?.includes('绿茵老将'));
      await game.tap(`${page}/top/btn_enter`);
      await game.tap(`${room}/mid/btn_format2`);
      await game.waitFor('prefab_embattle');
      await game.tap('prefab_embattle/top/btn_back');
    });

  it('ends with a rank and a prize, and begins anew', async () => {
    const before = mails(/跨服联赛/).length;
    await gm('clubleague', 'step');
    await enter(entry, GameModule.KF_Match_Enter);
    expect(shows(`${entry}/mid/sprite_sleep`)).toBe(true);
    await lookInto(
      game,
      `${entry}/corners/btn_result`,
      `prefab_matchResult${suffix}`,
      /第[23]赛季[^赛]*(联赛)?[^赛]*第\d名/,
    );
    if (generation === '1') await lookInto(game, `${entry}/corners/btn_champion`, 'prefab_champion', '足协');
    await gm('clubleague', 'step');
    expect(mails(/跨服联赛/)).toHaveLength(before + 1);
  }, 60_000);
});

describe.each([
  ['2', '2'],
  ['1', ''],
])('the cup of generation %s', (generation, suffix) => {
  const entry = `prefab_spcup_enter${suffix}`;
  const page = `prefab_spcup_cup${suffix}`;
  const room = `prefab_spcup_prepare${suffix}`;
  const groups = `${page}/xiaozu/prefab_spcup_cup_xiaozu`;
  const bracket = `${page}/taotai/prefab_spcup_cup_taotai`;
  const bets = `${page}/jingcai/prefab_spcup_cup_jingcai`;
  const stake = 'prefab_spcup_cup_jingcai_window/window';
  const openCup = async () => {
    await enter(entry, GameModule.SPCup_Enter);
    await game.tap(`${entry}/mid/cup/btn_cup1`);
  };

  it('takes a strong team through the qualifiers', async () => {
    await gm('generation', generation);
    while (world.run(() => cupCalendar.phase(world).step) !== 'signUp') await gm('cup', 'step');
    await enter(entry, GameModule.SPCup_Enter);
    await game.tap(`${entry}/mid/sign/btn_sign`);
    await lookInto(game, `${entry}/mid/sign/index/btn_list`, `prefab_entryList${suffix}`, '绿茵老将');
    await lookInto(game, `${entry}/corners/btn_reward`, `prefab_spMatchReward${suffix}`, '第4名');
    await gm('cup', 'step', 'step', 'step');
    await enter(entry, GameModule.SPCup_Enter);
    await game.tap(`${entry}/mid/cup/btn_result`);
    await game.waitFor(() => game.textOf(`prefab_spcup_ruwei${suffix}/head/label_time`) === '已晋级冠军杯');
    await lookInto(game, `prefab_spcup_ruwei${suffix}/bot/btn_upgrade`, `prefab_qualifiersList${suffix}`, '绿茵老将');
  }, 60_000);

  it('leaves it to the user to enter a match whose kickoff a cut connection has missed, and moves the table', async () => {
    await openCup();
    await saveLineup(`${groups}/top/btn_format`);
    await game.leave(200);
    await game.tap(`${groups}/top/btn_enter`);
    await game.tap(`${room}/mid/btn_cheer`);
    await game.tap('prefab_spcup_cup_guwu_window/window/btn_ok');
    expect(await toastText(game)).toContain('鼓舞成功');
    game.network.cut();
    await game.leave(285);
    game.network.restore();
    await game.advance(10);
    await game.tap(`${room}/btn_back`);
    await game.tap(`${groups}/top/btn_enter`);
    await game.waitFor(runningMatch, 20);
    expect(await substituteAtHalfTime(game)).toHaveLength(1);
    await finishMatch(game);
    await game.waitForText(`${groups}/top/label_round`, '第2轮');
    await lookInto(game, `${groups}/btn_matchinfo`, `prefab_saicheng${suffix}`, '绿茵老将');
    await game.tap(`${groups}/mid/bot/group/btn_left`);
    await game.waitFor(() => game.textOf(`${groups}/mid/bot/group/label_group`) === 'P组');
  }, 120_000);

  it('takes a bet and a line of chat, and shows the match', async () => {
    await gm('cup', 'step', 'kickoff 60');
    await openCup();
    await game.waitFor(`${bracket}/group_32_up/prefab_spcup_cup_taotai_32up/btn_match`);
    await game.tap(`${page}/bot/btn_jingcai`);
    await game.tap(`${bets}/top/btn_ticket`);
    await closeRewards(game);
    await game.tap(`${bets}/top/btn_format`);
    await game.tap('prefab_embattle/bot/menu/btn_propertyGroup');
    expect(game.textOf('prefab_embattle/bot/menu/btn_start')).toBeUndefined();
    await game.tap('prefab_embattle/top/btn_back');
    await game.tap(`${bets}/mid/top/btn_support_left`);
    await game.type(`${stake}/peilv/input`, '1100');
    const before = playerOf(game.veteran).guessPoint;
    await game.tap(`${stake}/btn_ok`);
    await game.waitFor(() => game.textOf(`${bets}/top/res/label_num`) === String(before - 1100));
    await game.type(`${bets}/mid/dialog/edit`, '<b>加油');
    await game.tap(`${bets}/mid/dialog/btn_send`);
    await game.waitForText(`${bets}/mid/dialog/list_view`, '<b>加油');
    const line = findNode(`${bets}/mid/dialog/test_node/label_content`)!.get(RichText)!.text;
    expect(line.startsWith('<b>')).toBe(generation === '2');
    await lookInto(game, `${bets}/mid/top/btn_record`, `prefab_jingcai_record${suffix}`, 'x1100');
    await game.leave(60);
    await game.tap(`${bets}/top/btn_enter`);
    expect((await openedMatch(game)).blackBoard.isViewer).toBe(true);
    BattleManager.Instance.endSPCupTaotaiBattle(null);
    await game.tap(`${page}/bot/btn_taotai`);
    const isThere = () => world.run(() => visitedMatch(game.veteran)!.present.includes(game.veteran.playerId));
    await game.waitFor(() => !isThere());
  }, 60_000);

  it('reaches the final, replays it, and names the champion', async () => {
    await gm('cup', ...Array(5).fill('kickoff 200'));
    await openCup();
    const final = `${bracket}/group_champion/prefab_spcup_cup_taotai_champion`;
    await game.tap(`${final}/btn_match`);
    await game.waitFor(() => game.textOf(`${room}/mid/btn_format/label_btn`) === '阵容已锁定');
    await game.advance(2);
    await gm('cup', 'step');
    await game.advance(2);
    await game.tap('prefab_common_battleresult/sprite_mask');
    for (const tab of ['btn_jingcai', 'btn_taotai']) await game.tap(`${page}/bot/${tab}`);
    await game.tap(`${final}/vedios/btn_vedio1`);
    expect((await openedMatch(game)).isVedio).toBe(true);
    BattleManager.Instance.forceEndBattle();
    await enter(entry, GameModule.SPCup_Enter);
    await lookInto(game, `${entry}/corners/btn_champion`, 'prefab_champion', '绿茵老将');
    await lookInto(game, `${entry}/corners/btn_result`, `prefab_matchResult${suffix}`, '冠军杯 冠军');
    expect(mails(/冠军杯/)).toHaveLength(generation === '2' ? 1 : 2);
  }, 60_000);
});

describe('the finals of the first generation', () => {
  const pictureOf = (path: string) => findNode(path)?.get(Sprite)?.picture;

  it('takes a club through the league of four servers, and crowns one of them', async () => {
    const entry = 'prefab_kfmatch_finalenter';
    while (!world.run(() => leagues[1].isFinals(leagues[1].season(world)))) await gm('clubleague', 'season');
    gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
    await game.tap('prefab_toparound/left_top/btn_list_horizontal/btn_kfmatch');
    await game.tap('prefab_kfmatchTip/window/btn');
    await game.tap(`${entry}/mid/sign/btn_sign`);
    await lookInto(game, `${entry}/corners/btn_reward`, 'prefab_matchReward', /总决赛.*600/s);
    await gm('clubleague', 'kickoff 10');
    await enter(entry, GameModule.KF_Match_Enter);
    await game.tap(`${entry}/mid/enter/btn_enter`);
    await game.tap('prefab_kfmatch_match/fixture/top/btn_enter');
    await game.waitFor(() => game.textOf('prefab_kfmatch_prepare/top/label_round')?.startsWith('总决赛 第1轮'));
    await game.waitFor(runningMatch, 20);
    await finishMatch(game);
    await gm('clubleague', 'step');
    await enter(entry, GameModule.KF_Match_Enter);
    expect([shows(`${entry}/mid/end`), shows(`${entry}/mid/team/sprite_final`)]).toEqual([true, true]);
    expect(game.textOf(`${entry}/mid/enter`)).toBe('');
    await lookInto(game, `${entry}/corners/btn_champion`, 'prefab_champion', '总冠军');
    await lookInto(game, `${entry}/corners/btn_result`, 'prefab_matchResult', /总决赛[^季]*第\d名/);
  }, 120_000);

  it('plays the cup before its own backgrounds, its last match live, and pays double', async () => {
    const [entry, page] = ['prefab_spcup_enter', 'prefab_spcup_cup'];
    const open = () => enter(entry, GameModule.SPCup_Enter, { round: FINALS });
    do await gm('cup', 'season');
    while (!world.run(() => cups[1].isFinals(cups[1].season(world))));
    await open();
    await game.tap(`${entry}/mid/sign/btn_sign`);
    await lookInto(game, `${entry}/corners/btn_reward`, 'prefab_spMatchReward', /总决赛/);
    await gm('cup', 'step', 'step', 'step', 'step', ...Array(6).fill('kickoff 200'), 'kickoff 10');
    await open();
    await game.tap(`${entry}/mid/cup/btn_result`);
    await game.waitFor(() => game.textOf('prefab_spcup_ruwei/top/label_title') === '总决赛入围赛');
    await game.tap('prefab_spcup_ruwei/top/btn_back');
    await game.tap(`${entry}/mid/cup/btn_cup1`);
    await game.tap(`${page}/taotai/${page}_taotai/group_champion/${page}_taotai_champion/btn_match`);
    expect(pictureOf(`${page}/bg`)?.path).toContain('taotai/sprite_bg2');
    await game.waitFor(runningMatch, 20);
    await finishMatch(game);
    await gm('cup', 'step');
    await open();
    expect(shows(`${entry}/mid/teamFinal/sprite_final`)).toBe(true);
    await lookInto(game, `${entry}/corners/btn_champion`, 'prefab_champion', /总冠军.*绿茵老将/s);
    expect(mails(/冠军杯/)[0].items[0].num).toBe(2 * mails(/冠军杯/)[1].items[0].num);
  }, 120_000);
});
