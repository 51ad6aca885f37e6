import { expect, it } from 'vitest';
import { playerOf } from '../../../server/world/player';
import { allStars, starsAt } from '../../../server/world/progress/campaign';
import { cardsOf } from '../../../server/world/squad/roster';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { queueLevelUp } from '../../../src/model/pushes/popups';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { GameModule } from '../../../src/names/GameModule';
import { pageHook } from '../../../src/start/pageHook';
import { findNode, shows } from '../harness/findNode';
import { finishMatch } from '../harness/match';
import { jump, play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { answerYes, closeRewards, toastText } from '../harness/windows';

const game = playGame();
const MAP = 'prefab_mission';
const BUTTONS = 'prefab_missionDetail/bottom/btnGroup';
const TITLE = 'prefab_missionDetail/top/title';

const showsChapter = (id: number) => game.waitFor(() => game.textOf(`${MAP}/title/label_txt`)?.startsWith(`${id} `));

async function turn(button: string, chapter: number) {
  await game.tap(`${MAP}/${button}`);
  await showsChapter(chapter);
  await game.advance(0.6);
}

it('pages through the chapters that are reached, by button, swipe and list', async () => {
  await game.enter();
  await game.tap('prefab_topnav/btn_fuben');
  await showsChapter(10);
  await game.tap(`${MAP}/btnNext`);
  expect(await toastText(game)).toBe('后面的章节还没有开启');
  await turn('btnLast', 9);
  await game.drag(`${MAP}/Mission/mission4`, `${MAP}/Mission/mission6`);
  await showsChapter(10);
  await game.advance(0.6);
  await game.tap(`${MAP}/btn_repairStar`);
  await game.tapText(`${MAP}/repairStar`, '8章');
  await showsChapter(8);
  await game.tap(`${MAP}/repairStar/sprite_mask`);
  await game.advance(0.6);
  await turn('btnNext', 9);
  await turn('btnNext', 10);
});

it('shows the way to the next chapter when the new level has been read that came with the last stage', async () => {
  const level = 'prefab_teamLevelUp_popWindow';
  queueLevelUp(User.Instance, 9, 10);
  core.message.dispatchEvent(Events.Event_FingerAnim);
  await game.waitFor(level);
  await game.advance(1);
  expect(shows(`${MAP}/hand`)).toBe(false);
  await game.tap(`${level}/mask`);
  await game.waitFor(`${MAP}/hand`);
  expect(shows(level)).toBe(false);
});

it('shows that way at once when a guide holds the new level back', async () => {
  await game.waitFor(() => !shows(`${MAP}/hand`));
  popMgr.Instance.disable();
  queueLevelUp(User.Instance, 9, 10);
  core.message.dispatchEvent(Events.Event_FingerAnim);
  await game.advance(1);
  popMgr.Instance.clearPopWindow();
  popMgr.Instance.enable();
  expect(shows(`${MAP}/hand`)).toBe(true);
});

it('wins a stage, and its stars fly to the collection', async () => {
  game.gm('stage', '1103');
  await game.tap(`${MAP}/btn_back`);
  await game.tap('prefab_topnav/btn_fuben');
  await showsChapter(11);
  const [stars, counter] = [allStars(game.veteran), game.textOf(`${MAP}/btn_collect/progress/content/txt`)];
  await game.tap(`${MAP}/Mission/mission3`);
  await game.tap(`${BUTTONS}/btn_league`);
  const { x, y } = findNode('prefab_embattle/bot/menu/btn_start')!.worldPosition;
  await game.tap('prefab_embattle/bot/menu/btn_start');
  await game.waitFor('prefab_battle_interlude');
  // Pressed again in haste. The navigation bar lies below.
  game.finger.tap({ x, y });
  await finishMatch(game);
  await game.waitFor('DropReward');
  expect(game.textOf(`${MAP}/btn_collect/progress/content/txt`)).toBe(counter);
  await closeRewards(game);
  await game.waitFor(`${MAP}/prefab_star`);
  await game.waitFor(() => game.textOf(`${MAP}/btn_collect/progress/content/txt`) !== counter);
  expect(allStars(game.veteran)).toBe(stars + starsAt(game.veteran, 1103));
  expect(User.Instance.armyId).toBe(1104);
});

it('delivers the players of a call', async () => {
  const copies = () => cardsOf(game.veteran).reduce((sum, card) => sum + card.copies, 0);
  const before = copies();
  await game.tap(`${MAP}/btn_collect`);
  await game.waitFor(() => findNode('prefab_collectStar/role')?.children.length === 4);
  await closeRewards(game);
  expect(copies()).toBe(before + 3);
});

it('flies the players of the large call in, after a call whose show was skipped', async () => {
  game.gm('stage', '1501');
  await game.tap(`${MAP}/btn_collect`);
  await game.tap('prefab_collectStar/btn_skip');
  await closeRewards(game);
  await game.tap(`${MAP}/btn_collect`);
  await game.waitFor('prefab_collectStar/airParent/air');
  await game.waitFor('prefab_collectStar/roleGroup/role5');
  await closeRewards(game);
});

it('sweeps until the attempts are used, then storms, and asks about that once', async () => {
  await game.tap(`${MAP}/Mission/mission3`);
  await game.tapText(BUTTONS, '扫荡4次');
  await closeRewards(game);
  await game.tap(`${BUTTONS}/btn_strike`);
  await answerYes(game);
  await closeRewards(game);
  await game.tap(`${BUTTONS}/btn_strike`);
  await closeRewards(game);
  expect(game.textOf(`${BUTTONS}/strike_cardCost/txtNum`)).toBe('48');
});

it('storms no stage while an attempt is left', async () => {
  await game.open('prefab_missionDetail', GameModule.Mission, 9, 909);
  for (let left = 3; left > 0; left--) {
    await game.waitForText(`${BUTTONS}/richText_league_times`, String(left));
    expect(shows(`${BUTTONS}/btn_strike`)).toBe(false);
    await game.tap(`${BUTTONS}/btn_wipe`);
    await closeRewards(game);
  }
  await game.waitFor(`${BUTTONS}/btn_strike`);
  await game.tap('prefab_missionDetail/btn_back');
});

it('offers the shop without energy, and leads back from another stage to this one, the chapter and the town', async () => {
  game.server.world.run(() => Object.assign(playerOf(game.veteran), { energy: 0 }));
  await game.waitFor(() => User.Instance.energy === 0);
  await game.tap(`${BUTTONS}/btn_league`);
  await game.tapText('prefab_tip_window', '取消');
  const title = game.textOf(TITLE)!;
  for (const _ of ['from another stage', 'from itself']) {
    await play(game, [jump('Army:1:1:101')]);
    await game.waitForText(TITLE, '第一章');
    await game.advance(1);
  }
  await game.tap('prefab_missionDetail/btn_back');
  await game.waitForText(TITLE, title);
  await game.tap('prefab_missionDetail/btn_back');
  await game.tap(`${MAP}/btn_back`);
  await game.advance(0.5);
  expect(gcore.uiMgr.currPanel).toBeUndefined();
});

it("leads back to the squad from the stage to which a player's card has led, also after its link to itself", async () => {
  await game.open('prefab_missionDetail', GameModule.Mission, 1, 101, 1, { roleTag: 1 });
  await play(game, [jump('Army:1:1:101')]);
  await game.advance(1);
  await game.tap('prefab_missionDetail/btn_back');
  await game.waitFor('prefab_role');
  expect(gcore.uiMgr.getStackLength()).toBe(1);
  pageHook.closeAll();
});
