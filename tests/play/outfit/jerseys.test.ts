import { beforeAll, expect, it } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { legendStories } from '../../../content/catalogue/squad/legends';
import { playerOf } from '../../../server/world/player';
import { give } from '../../../server/world/rewards';
import { findNumber } from '../../../server/world/squad/outfit/numberSkills';
import { ownTeam } from '../../../server/world/squad/teams';
import { gcore } from '../../../src/core/gcore';
import { GameModule } from '../../../src/names/GameModule';
import { LegendState } from '../../../src/names/squad/legend';
import { shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { tapCell } from '../harness/tapCell';
import { answerYes, toastText } from '../harness/windows';
import { closeResult } from './playing';

const game = playGame();
const [TEN, ONE] = [4010, 4001];
const LIST = 'prefab_clothTotalView/window/ItemList';
const CHAIN = 'prefab_clothchaunqiDetail/window/chuanqi';
const legend = () => findNumber(game.veteran, TEN)!.legend!;
const strength = () => playerOf(game.veteran).playerBattlePoint;

beforeAll(() => game.enter());

it('takes a number off a player, and puts it on again', async () => {
  await game.open('role/prefab_commonRoleDetail', GameModule.Common, 1, 1);
  await game.tap('prefab_commonRoleDetail/window/top/detail/btn_cloth');
  await game.tap('prefab_clothView/window/btn_confirm');
  expect(await toastText(game)).toContain('已经穿着');
  await tapCell(game, 'prefab_clothView/window/content/clothList', 0, 'btn_off');
  expect(findNumber(game.veteran, ONE)!.pmId).toBe(0);
  await game.tap('prefab_clothView/window/btn_confirm');
  await game.waitFor(() => !shows('prefab_clothView'));
  expect(findNumber(game.veteran, ONE)!.pmId).toBe(1);
  await game.advance(3);
  gcore.uiMgr.closeAllDialog();
});

it('gives a number a star, and says when its pieces are used up', async () => {
  await game.open('role/cloth/prefab_clothTotalView', GameModule.Common);
  await game.tap(`${LIST}/view/content/0/btn_star`);
  await game.waitFor(() => game.textOf(`${LIST}/view/content/0/cost/rich_num`) === '5/50');
  await game.tap(`${LIST}/view/content/0/btn_star`);
  expect(await toastText(game)).toBe('球衣碎片不足');
});

it('answers the questions of a legend, buys its tasks off, and crowns it', async () => {
  const QUIZ = `${CHAIN}/content/prefab_chuanqianswer`;
  await game.tap(`${LIST}/view/content/0/sprite_cloth`);
  await game.tap(`${CHAIN}/btn_all`);
  for (const [k, [, [right, wrong]]] of legendStories[TEN]!.questions.entries()) {
    await game.tapText(`${QUIZ}/xuanze`, wrong!);
    await game.tap(`${QUIZ}/btn_next`);
    expect(legend().answered).toBe(k);
    await game.tapText(`${QUIZ}/xuanze`, right!);
    await game.tap(`${QUIZ}/btn_next`);
    await game.waitFor(`${QUIZ}/rich_tip`);
    await game.tap(`${QUIZ}/btn_next`);
  }
  game.dropPayPoints();
  await game.tap(`${CHAIN}/content/prefab_clothchuanqitask/btn_skip`);
  await game.tap('prefab_clothskipTask/window/btn_buy');
  await game.tap(`${CHAIN}/btn_all`);
  await closeResult(game, 'prefab_clothupbreak');
  expect(legend().state).toBe(LegendState.refining);
});

it('refines through three rounds, and plays the chosen branch in matches', async () => {
  const REFINE = `${CHAIN}/content/prefab_clothqianghua`;
  game.change(() => give(game.veteran, [itemReward('item_thread', 100)]));
  while (legend().state === LegendState.refining) {
    const { round } = legend();
    await game.tap(`${REFINE}/btngrouop/btn_ten`);
    await game.advance(0.3);
    if (legend().round > round) await closeResult(game, 'prefab_clothupbreak');
  }
  await game.waitForText(`${REFINE}/slider/label_num`, '精炼3阶  100%');
  await game.tap(`${REFINE}/fenzhi/qiuyi2/labellock/btn_change`);
  await game.waitFor(`${REFINE}/fenzhi/qiuyi1/labellock/btn_change`);
  const numbers = ownTeam(game.veteran).members.map(({ numberSkill }) => numberSkill);
  expect(numbers).toContainEqual(expect.objectContaining({ number: 10, branch: 2 }));
});

it('counts an empowerment only once it is saved, and takes it back', async () => {
  const EMPOWER = `${CHAIN}/content/prefab_clothfuneng`;
  const before = strength();
  await game.tap(`${CHAIN}/btngroup/btn_funeng`);
  await game.tap(`${EMPOWER}/btngrouop/right`);
  await game.waitFor(`${EMPOWER}/funeng/left`);
  expect([legend().isNew, strength()]).toEqual([false, before]);
  await game.tap(`${EMPOWER}/btngrouop/left`);
  await game.tap(`${EMPOWER}/reset`);
  expect(strength()).toBeGreaterThan(before);
  await answerYes(game);
  await game.waitFor(() => !shows(`${EMPOWER}/reset`));
  expect(strength()).toBe(before);
});
