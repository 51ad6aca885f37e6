import { beforeAll, expect, it } from 'vitest';
import { newLegend } from '../../../server/world/squad/outfit/Legend';
import { findNumber } from '../../../server/world/squad/outfit/numberSkills';
import { cardOf } from '../../../server/world/squad/roster';
import { gcore } from '../../../src/core/gcore';
import { GameModule } from '../../../src/names/GameModule';
import { LegendState } from '../../../src/names/squad/legend';
import { shows } from '../harness/findNode';
import type { Game } from '../harness/Game';
import { playGame } from '../harness/playGame';
import { CARD, openCard, SQUAD } from './playing';

const game = playGame();
const FORWARD = 10;
const TEN = 4010;

/** Taps the second button before the reply to the first has come, as far as it can be reached. */
async function tapInHaste(first: string, second: string): Promise<void> {
  game.network.delay = 150;
  await game.tap(first);
  await game.tap(second);
  game.network.delay = 0;
  await game.advance(1);
}

beforeAll(() => game.enter());

it("stays on the squad's tab that was chosen last, and has the one before ready", async () => {
  const tab = (n: number) => `prefab_role/ToggleGroup/Toggle${n}`;
  const pages = () => ['table_view', 'coachView', 'mingrentangView'].filter(page => shows(`prefab_role/${page}`));
  await game.tap(SQUAD);
  await tapInHaste(tab(7), tab(8));
  expect(pages()).toEqual(['mingrentangView']);
  await tapInHaste(tab(7), tab(6));
  expect(pages()).toEqual(['table_view']);
  await tapInHaste(tab(8), tab(7));
  expect([pages(), game.textOf('prefab_role/coachView')]).toEqual([['coachView'], expect.stringContaining('Lv.45')]);
});

it("shows a level that arrives on the card's star page, and stays there", async () => {
  await game.tap('prefab_topnav/btn_shequ');
  await openCard(game, cardOf(game.veteran, FORWARD));
  await tapInHaste(`${CARD}/upLevel/btn_upLevel`, `${CARD}/btn_star_tag`);
  expect([shows(`${CARD}/upLevel`), game.textOf(`${CARD}/top/header/level/label_lv`)]).toEqual([false, 'Lv.60']);
  expect(game.textOf(`${CARD}/upStar/cost1/txt_num`)).toBe('1/1');
});

const cutOff = async ({ network }: Game) => {
  await game.advance(1);
  network.cut();
  network.restore();
};

it.each<[what: string, delay: number, trouble: (game: Game) => Promise<void>]>([
  ['is lost with the connection', 800, cutOff],
  ['is waited for no longer', 5000, () => game.tap('Modal/btn_retry')],
])('leads on to refining when the answer to a coronation %s', async (_, delay, trouble) => {
  const LEGEND = 'prefab_clothchaunqiDetail/window/chuanqi';
  const legend = { ...newLegend(), state: LegendState.coronation };
  game.change(account => Object.assign(findNumber(account, TEN)!, { legend }));
  await game.open('role/clothchuanqi/prefab_clothchaunqiDetail', GameModule.Common, TEN);
  await game.waitFor(`${LEGEND}/btn_all`);
  game.network.delay = delay;
  await game.tap(`${LEGEND}/btn_all`);
  await trouble(game);
  game.network.delay = 0;
  await game.tap(`${LEGEND}/content/prefab_clothqianghua/btngrouop/btn_ten`);
  expect(findNumber(game.veteran, TEN)!.legend!.state).toBe(LegendState.refining);
  gcore.uiMgr.closeAllDialog();
});
