import { beforeAll, describe, expect, it } from 'vitest';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { shownNodes } from '../../../src/engine/testing/findShown';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { GameModule } from '../../../src/names/GameModule';
import { GameScene } from '../../../src/names/GameScene';
import { pageHook } from '../../../src/start/pageHook';
import { playGame } from '../harness/playGame';
import { town, towns, walkTo } from '../harness/town';

const game = playGame(undefined, /connection failed/);

/** Over a slow line, so that questions are under way at most of these frames. The last ones lie behind the loading screen's end. */
const DELAY = 60;
const MOMENTS = [0, 1, 2, 4, 6, 8, 12, 20, 36, 44];
const ONE_OF_EACH = ['prefab_city_task', 'prefab_city_joystick', 'prefab_topui', 'prefab_topnav', 'prefab_toparound'];

const enterScene = () => void gcore.uiMgr.changePrefabSceneForce(GameScene.Main, GameModule.Main);
const travel = () => core.message.dispatchEvent(Events.Event_Change_City);

async function visitDraw(seconds: number): Promise<void> {
  await game.waitFor('main');
  void gcore.uiMgr.openPanel('prefab_drop', GameModule.Drop);
  await game.waitFor('prefab_drop');
  await game.advance(seconds);
  expect(town().cityCamera?.isHide() ?? true).toBe(true);
  gcore.uiMgr.popPanel();
}

async function cut(): Promise<void> {
  game.network.cut();
  await game.advance(1);
  game.network.restore();
}

beforeAll(async () => {
  await game.enter();
  pageHook.gm('task 4021');
  await game.waitFor(() => User.Instance.getMainTaskId() === 4021);
  game.network.delay = DELAY;
});

describe.each([
  ['the scene', enterScene],
  ['the next town', travel],
])('while %s starts', (_, start) => {
  it.each([
    ['a panel opens and stays', () => visitDraw(3)],
    ['a panel opens and closes', () => visitDraw(0)],
    ['the scene changes', enterScene],
    ['the connection breaks', cut],
  ])(
    '%s: one town is left, with its bars, its activities and a joystick that works',
    async (_, disturb) => {
      for (const frames of MOMENTS) {
        start();
        await game.advance(frames / 30);
        await disturb();
        await game.advance(6);
        popMgr.Instance.clearPopWindow();
        gcore.uiMgr.closeAllDialog();
        const names = shownNodes().map(({ name }) => name);
        const counts = [...ONE_OF_EACH, 'btn_activitylist', 'prefab_city_chaocai_progress', 'prefab_ticket'].map(
          part => [part, names.filter(name => name === part).length] as const,
        );
        expect([towns().length, counts.filter(([, count]) => count !== 1)], `at frame ${frames}`).toEqual([1, []]);
        await walkTo(game, { x: town().user.node.x - 60, y: 110 });
      }
    },
    60_000,
  );
});
