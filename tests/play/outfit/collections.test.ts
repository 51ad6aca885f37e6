import { beforeAll, expect, it } from 'vitest';
import { TREASURES } from '../../../content/catalogue/squad/collectibles';
import { posts } from '../../../content/catalogue/squad/posts';
import { playerOf } from '../../../server/world/player';
import { hasCollectible } from '../../../server/world/squad/collectibles';
import { staff } from '../../../server/world/structures/posts';
import { gcore } from '../../../src/core/gcore';
import { Button } from '../../../src/engine/widgets/Button';
import { ScrollView } from '../../../src/engine/widgets/ScrollView';
import { AppointTypeDetail } from '../../../src/model/const/display/AppointTypeDetail';
import { GameModule } from '../../../src/names/GameModule';
import { shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { tapCell } from '../harness/tapCell';
import { answerYes, closeRewards, toastText } from '../harness/windows';

const game = playGame();
const BOOK = 'prefab_tujian/board';

beforeAll(() => game.enter());

it('claims the points of the handbook, then the levels that they reach, and finds a treasure in them', async () => {
  const score = () => Number.parseInt(game.textOf(`${BOOK}/score/slider/label_progress`) ?? '', 10);
  await game.tap('prefab_topnav/btn_qiuyuan');
  await game.tapText('prefab_role', '图鉴');
  const before = await game.waitFor(score);
  expect(shows('prefab_role')).toBe(false);
  await game.tap(`${BOOK}/btnGet`);
  await closeRewards(game);
  expect(score()).toBeGreaterThan(before);
  expect((await game.waitFor(`${BOOK}/btnGet`)).get(Button)!.interactable).toBe(false);

  const strength = playerOf(game.veteran).playerBattlePoint;
  await game.tap(`${BOOK}/score`);
  await game.advance(1);
  await game.tapText('prefab_tujian/ladder/list', '640');
  await closeRewards(game);
  expect(hasCollectible(game.veteran, TREASURES.pieces[0]!)).toBe(true);
  expect(playerOf(game.veteran).playerBattlePoint).toBeGreaterThan(strength);
  await game.tap('prefab_tujian/top/btn_back');
  expect(shows(`${BOOK}/score/reward`)).toBe(false);
});

it('gives talent points for coaches, and leads back to the squad', async () => {
  await game.tap(`${BOOK}/tabs/type5`);
  const before = game.textOf(`${BOOK}/coach/label_points`);
  await tapCell(game, `${BOOK}/list`, 0);
  await closeRewards(game);
  expect([before, game.textOf(`${BOOK}/coach/label_points`)]).toEqual(['天赋点：50', '天赋点：51']);
  await game.tap('prefab_tujian/top/btn_back');
  await game.waitFor('prefab_role');
});

it('shows which pieces of the set are owned', async () => {
  const SET = 'prefab_cangPinDetail/window/prefab_jbcx';
  await game.open('prefab_cangPinDetail', GameModule.CangPin);
  await game.waitFor('prefab_cangPinDetail/window/prefab_fhlx/passive/attrs');
  await game.tap('prefab_cangPinDetail/window/tags/tag2');
  await game.waitFor(`${SET}/effects/lock`);
  expect([1, 4].map(k => shows(`${SET}/pieces/piece${k}/mask`))).toEqual([false, true]);
  gcore.uiMgr.closeAllDialog();
});

it('seats a player by hand, then fills and empties all posts', async () => {
  const POST = 'prefab_appointMember/window';
  const seated = () => staff(game.veteran).seated.map(({ post }) => post);
  await game.open('prefab_appoint', GameModule.Appoint);
  await game.tap('prefab_appoint/window/appoint/ItemList/view/content/jianshen/card3');
  expect(await toastText(game)).toBe('健身房达到3级开启');
  await game.tap('prefab_appoint/window/appoint/ItemList/view/content/jianshen/card1');
  await game.tap(`${POST}/memberList/view/content/0`);
  await game.waitFor(`${POST}/grids/grid1/skill`);
  await game.tap(`${POST}/btn_close`);

  /** Whoever comes last in its list sits elsewhere. */
  const moveLastToSecondPost = async () => {
    await tapCell(game, 'prefab_appoint/window/appoint/ItemList', 1, 'card1');
    await game.advance(1);
    (await game.waitFor(`${POST}/memberList`)).get(ScrollView)!.scrollToBottom(0);
    await game.tapText(`${POST}/memberList`, AppointTypeDetail.getAppointMap(seated().at(-1)!).intro);
    await answerYes(game);
  };
  const before = seated();
  await moveLastToSecondPost();
  await game.waitFor(`${POST}/grids/grid1/skill`);
  expect(seated()).toEqual([...before.slice(0, -1), posts[1]!.type]);
  await game.tap(`${POST}/btn_close`);

  await game.tap('prefab_appoint/window/appoint/btn_auto');
  await game.waitFor(() => seated().length > 10);
  const full = seated();
  await moveLastToSecondPost();
  expect(await toastText(game)).toBe('该岗位没有空位');
  expect(seated()).toEqual(full);
  await game.tap(`${POST}/btn_close`);
  await game.tap('prefab_appoint/window/appoint/btn_remove');
  await game.waitFor(() => seated().length === 0);
});

it('counts the owned players of each group', async () => {
  gcore.uiMgr.closeAllDialog();
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  await game.tap('prefab_toparound/left_bot/btn_arrow_open');
  await game.tap('prefab_toparound/left_bot/elasticBtnGroup/btn_membergroup');
  await game.waitFor(() => game.textOf('prefab_memberGroup/window/tbview')?.match(/\d\/\d/));
});
