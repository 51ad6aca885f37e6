import { beforeAll, expect, it } from 'vitest';
import { penaltyOf } from '../../../server/features/activities/penalty/shooters';
import { gcore } from '../../../src/core/gcore';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { differencesOf } from '../../../src/names/activities/spotLevels';
import { GameModule } from '../../../src/names/GameModule';
import { shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { answerYes, BESIDE, closeRewards, toastText } from '../harness/windows';
import { startAlone } from './playing';
import { answerFirst, PICTURES, QUESTION, tapPicture } from './summerMoves';

const game = playGame();

async function begin(id: ActivityId, path: string, module: string = GameModule.Activity_DLS): Promise<void> {
  await startAlone(game, id);
  await game.advance(1);
  await game.open(path, module);
  await game.advance(1);
}

beforeAll(async () => {
  await game.enter();
  game.dropPayPoints();
});

it('loses a level by misses and by time, and begins each attempt afresh', async () => {
  const [nowhere, first] = [{ x: 690, y: 420 }, differencesOf(1)[0]!];
  await begin(ActivityId.DLS_ZhaoCha, 'zhaocha/prefab_dls_zhaocha');
  await game.tap('prefab_dls_zhaocha/mid/btn_enter');
  await tapPicture(game, first, first, nowhere, nowhere, nowhere, nowhere);
  expect(game.textOf(`${PICTURES}/mid/info/label_life`)).toBe('1');
  expect(game.textOf(`${PICTURES}/warning`)).toContain('最后一次');
  await tapPicture(game, nowhere);
  await game.waitFor(() => game.textOf('prefab_dls_zhaocha_result/lose/label_title') === '机会用完了');

  await game.tap('prefab_dls_zhaocha_result/lose/btn_restart');
  await game.tap(`${PICTURES}/bot/btn_tip`);
  await answerYes(game);
  expect(await game.waitFor(`${PICTURES}/mid/bot/pos/tip`)).toMatchObject(differencesOf(1).at(-1)!);
  expect(game.textOf(`${PICTURES}/mid/info/label_life`)).toBe('5');
  await game.waitFor(() => game.textOf('prefab_dls_zhaocha_result/lose/label_title') === '时间到了', 241);
  await game.tap('prefab_dls_zhaocha_result/lose/btn_exit');
  await game.advance(1);
  expect([shows(PICTURES), game.textOf('prefab_dls_zhaocha/mid/label_mission')]).toEqual([false, '第1关']);
});

it('goes on with the quiz where it was left', async () => {
  await begin(ActivityId.DLS_ZSWD, 'zhyx/prefab_dls_zhyx');
  await game.tap('prefab_dls_zhyx/mid/sprite_btn');
  await game.tap(`${QUESTION}/sprite_btn`);
  expect(await toastText(game)).toBe('请先选择一个答案');
  await answerFirst(game);
  await game.tap('prefab_dls_zhyx_answer/top/btn_close');
  await answerYes(game);
  await game.tapText('prefab_dls_zhyx/mid', '继续答题');
  await game.waitFor(() => game.textOf(`${QUESTION}/label_progress`) === '2/10');
});

it('shows the next question when the reply to an answer got lost with the connection', async () => {
  await begin(ActivityId.DLS_ZSWD, 'zhyx/prefab_dls_zhyx');
  await game.tap('prefab_dls_zhyx/mid/sprite_btn');
  await game.tap(`${QUESTION}/answer/1`);
  game.network.delay = 300;
  await game.tap(`${QUESTION}/sprite_btn`);
  await game.advance(0.4);
  game.network.cut();
  game.network.delay = 0;
  game.network.restore();
  await game.waitFor(() => game.textOf(`${QUESTION}/label_progress`) === '2/10');
});

it('shows what is said in the chat room once, and as plain text', async () => {
  await begin(ActivityId.DLS_JDSS, 'jdss/prefab_dls_jdss');
  await game.type('prefab_dls_jdss/dialog/edit', '<size=90>好球');
  await game.tap('prefab_dls_jdss/dialog/btn_send');
  await game.advance(1);
  const said = () => game.textOf('prefab_dls_jdss/dialog/list_view')?.match(/size=90.{1,4}好球/g);
  expect(said()).toHaveLength(1);
  gcore.uiMgr.closeAllDialog();
  await game.open('jdss/prefab_dls_jdss', GameModule.Activity_DLS);
  await game.advance(1);
  expect(said()).toHaveLength(1);
});

it('sells penalty packs and cards, and announces a new level between two kicks', async () => {
  game.change(account => {
    Object.assign(penaltyOf(account), { exp: 149, skills: 1, shooter: { kind: 1, id: 7001 } });
  });
  await begin(ActivityId.DianQiu, 'prefab_dianqiu', GameModule.Activity_DianQiu);
  await game.tap('prefab_dianqiu/window/oneKey/btn_buy');
  await closeRewards(game);
  await game.advance(1);
  expect([shows('prefab_dianqiu/window/oneKey'), game.textOf('prefab_dianqiu/window/products/2/label_cost')]).toEqual([
    false,
    '该商品已售罄',
  ]);

  await game.tap('prefab_dianqiu/window/sprite_tequan_btn');
  await game.tap('prefab_dianqiu_tequan/window/btn_buy');
  await game.waitFor('prefab_privilege_get_dianqiu');
  await game.advance(1.2);
  game.finger.tap(BESIDE);
  await game.waitFor(() => game.textOf('prefab_dianqiu_tequan/window/btn_buy') === '已解锁');
  await game.tap('prefab_dianqiu_tequan/window/btn_close');

  await game.tap('prefab_dianqiu/window/btn_fight');
  await game.advance(1);
  await game.tap('prefab_activity_battle/view/bot/mid');
  await closeRewards(game);
  await game.waitFor(() => game.textOf('prefab_dianqiu_uplv/window/top') === '6');
  expect(game.textOf('prefab_activity_battle/view/bot/times')).toBe('剩余射门次数：96');
});

it('shows the result of a level whose report lost its reply with the connection', async () => {
  await begin(ActivityId.DLS_ZhaoCha, 'zhaocha/prefab_dls_zhaocha');
  await game.tap('prefab_dls_zhaocha/mid/btn_enter');
  await tapPicture(game, ...differencesOf(1).slice(1));
  game.network.delay = 300;
  await tapPicture(game, differencesOf(1)[0]!);
  await game.advance(0.3);
  game.network.cut();
  game.network.delay = 0;
  game.network.restore();
  await game.waitFor('prefab_dls_zhaocha_result/win', 30);
  await game.tap('prefab_dls_zhaocha_result/win/btn_exit');
  await game.waitFor(() => game.textOf(`${PICTURES}/mid/info/label_mission`) === '第2关');
});
