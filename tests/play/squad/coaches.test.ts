import { expect, it, vi } from 'vitest';
import { coachReward } from '../../../content/catalogue/rewards';
import { refuse } from '../../../server/net/Refusal';
import { register } from '../../../server/net/registry';
import { playerOf } from '../../../server/world/player';
import { give } from '../../../server/world/rewards';
import { coachOf } from '../../../server/world/squad/coaches';
import { formationRecord } from '../../../server/world/squad/formationRecords';
import { MAIN } from '../../../server/world/squad/lineups';
import { totalTalentLevel } from '../../../server/world/squad/talents';
import { teamTalkStages } from '../../../server/world/squad/teamTalk';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { isCoachReward, queueCoachDrop } from '../../../src/common/coach/queueCoachDrop';
import { openLineup } from '../../../src/common/goto/openLineup';
import { gcore } from '../../../src/core/gcore';
import { User } from '../../../src/model/User';
import { GameModule } from '../../../src/names/GameModule';
import { BattleType } from '../../../src/names/match/battle';
import { ServerType } from '../../../src/names/ServerType';
import { findNode } from '../harness/findNode';
import { ANSWER } from '../harness/intoMatches';
import { play } from '../harness/moves';
import { playGame } from '../harness/playGame';

const game = playGame();
const strength = () => playerOf(game.veteran).playerBattlePoint;

it('raises a coach by levels and a star, and gives the experience back at a reset', async () => {
  const at = (path: string) => `prefab_coachDetail/window/${path}`;
  const refreshRoot = vi.fn();
  await game.enter();
  await game.open('prefab_coachDetail', GameModule.CoachPlayer, 2, refreshRoot);
  await game.waitFor(() => game.textOf(at('upLevel/btnUpLv/txt')) === '升10级');
  const before = { strength: strength(), experience: playerOf(game.veteran).coachexp };
  await game.tap(at('upLevel/btnUpLv'));
  await game.waitFor(() => game.textOf(at('intro/lv/txt')) === 'Lv.50');
  expect(strength()).toBeGreaterThan(before.strength);

  await game.tap(at('btnStar'));
  await game.tap(at('upStar/cost1/prefab_commonRoleCard'));
  await game.tapText('prefab_upStarList/window/ItemList', 'Lv.1');
  await game.tap('prefab_upStarList/window/btn_confirm');
  expect(game.textOf(at('upStar/cost1/txt_num'))).toBe('1/1');
  await game.tap(at('upStar/btn/btn_upStar'));
  await game.waitFor('prefab_roleUpStarResult');
  expect(coachOf(game.veteran, 2).star).toBe(4);
  await game.advance(4);
  await game.tap('prefab_roleUpStarResult/mask');

  await game.tap(at('btnLv'));
  await game.tap(at('upLevel/btnRebuild'));
  await game.advance(1);
  await game.tap('prefab_rebuildWindow/window/btn');
  await game.waitFor(() => game.textOf(at('intro/lv/txt')) === 'Lv.1');
  expect(playerOf(game.veteran).coachexp).toBeGreaterThan(before.experience);
  await game.waitFor('DropReward');
  gcore.uiMgr.closeAllDialog();
  // The banner of the team's new strength goes by itself.
  await game.advance(4);
});

it('takes each press for more levels, also on a slow line', async () => {
  game.change(account => Object.assign(coachOf(account, 2), { lv: 1 }));
  await game.open('prefab_coachDetail', GameModule.CoachPlayer, 2);
  const button = await game.waitFor('prefab_coachDetail/window/upLevel/btnUpLv');
  await game.advance(1);
  game.network.delay = 100;
  for (let presses = 0; presses < 3; presses++) {
    game.finger.tap({ ...button.worldPosition });
    await game.advance(0.7);
  }
  game.network.delay = 0;
  await game.advance(1);
  expect(coachOf(game.veteran, 2).lv).toBe(31);
  gcore.uiMgr.closeAllDialog();
  await game.advance(4);
});

it('shows a coach of the catalogue without his pages', async () => {
  await game.open('prefab_coachDetail', GameModule.CoachPlayer, 2004, null, { coachId: 2004, quality: 6, star: 0 });
  await game.waitFor(() => game.textOf('prefab_coachDetail/window/attrGroup/kick/txtNum') === '6%');
  expect(game.textOf('prefab_coachDetail/window/upLevel')).toBeUndefined();
  await game.tap('prefab_coachDetail/window/btn_close');
});

it('presents new coaches one after the other', async () => {
  const won = game.change(() => give(game.veteran, [coachReward(2004), coachReward(2005)]));
  for (const coach of won.filter(isCoachReward)) queueCoachDrop(coach);
  const name = () => game.textOf('prefab_drop_coach/label_name');
  await game.tap('prefab_drop_coach/sprite_mask');
  expect([name(), game.textOf('prefab_drop_coach/attrGroup/hp/num')]).toEqual([won[0].name, '4%']);
  await game.advance(0.6);
  await game.tap('prefab_drop_coach/sprite_mask');
  await game.waitFor(() => name() === won[1].name);
  await game.tap('prefab_drop_coach/btn_skip');
});

it('trains the formation that is chosen, which stays chosen', async () => {
  const at = (path: string) => `prefab_coachFormat/window/${path}`;
  await game.open('prefab_coachFormat', GameModule.Coach);
  await game.tap(at('top/formatGroup/view/content/4-2-2-2'));
  expect(game.textOf(at('bot/detail/txtBuff1/txt'))).toBe('2.8%');
  const before = strength();
  await game.tap(at('btnLv'));
  const effect = await game.waitFor(at('bot/detail/txtBuff1/upEffect'));
  await game.waitFor(() => game.textOf(at('bot/detail/txtBuff1/txt')) === '2.9%');
  await game.waitFor(() => !effect.active);
  expect(strength()).toBeGreaterThan(before);
  await game.tap(at('btn_close'));
});

it('spends talent points once they are confirmed, and gets them back at a reset', async () => {
  const at = (path: string) => `prefab_coachTalent/window/${path}`;
  const before = strength();
  await game.open('tuJian/prefab_coachTalent', GameModule.Tujian);
  await game.tap(at('ItemList/view/content/prefab_talentNode/btnAdd'));
  expect([game.textOf(at('label_points')), totalTalentLevel(game.veteran)]).toEqual(['49/74', 24]);
  await game.tap(at('btnConfirm'));
  await game.waitFor(() => game.textOf(at('label_level')) === '天赋总等级：25');
  expect(strength()).toBeGreaterThan(before);

  await game.tap(at('btnReset'));
  await game.tap('prefab_tip_window/window/btn_left');
  await game.waitFor(() => game.textOf(at('label_points')) === '74/74');
  await game.tap(at('btn_close'));
});

it("leads from a league line-up through the coach's plan and a player's question to the match", async () => {
  const start = vi.spyOn(BattleManager.Instance, 'startBattle').mockImplementation(() => {});
  User.Instance.dlcVersion = 1;
  const formation = game.change(() => formationRecord(game.veteran, MAIN));
  void openLineup({ formation: { ...formation, battleType: BattleType.Match } });
  await game.tap('prefab_embattle/bot/menu/btn_start');

  await game.waitFor('prefab_coachskill_window/choose1');
  await game.tap('prefab_coachskill_window/btn_choose');
  expect(teamTalkStages(game.veteran).coachEventStage).toBe(1);
  await game.tap('prefab_coachskill_window/choose1');
  await game.tap('prefab_coachskill_window/btn_choose');

  await play(game, ANSWER);
  expect(start).toHaveBeenCalledOnce();
  expect(teamTalkStages(game.veteran)).toEqual({ coachEventStage: 2, eventStage: 2 });
  expect(findNode('prefab_coachskill_window')).toBeUndefined();
});

it.each(['league@updateCoachEvent', 'league@getCoachEvent'] as const)(
  'leads on without a plan of the coach when the server refuses %s',
  async command => {
    register(command, () => refuse('稍后再试'), ServerType.GameServer);
    const goOn = vi.fn();
    await game.open('prefab_coachskill_window', GameModule.Buff, goOn);
    if (command === 'league@updateCoachEvent')
      for (const button of ['choose2', 'btn_choose']) await game.tap(`prefab_coachskill_window/${button}`);
    await game.tap('prefab_coachskill_window/btn_skip');
    expect(goOn).toHaveBeenCalledOnce();
  },
);
