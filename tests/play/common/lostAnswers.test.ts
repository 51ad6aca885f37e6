import { beforeAll, expect, it, vi } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { stageMaterial } from '../../../content/catalogue/stages';
import { attemptsAt } from '../../../server/features/campaign/rules';
import { ownMatchOf } from '../../../server/world/match/running/ownMatch';
import { playerOf } from '../../../server/world/player';
import { left, use } from '../../../server/world/progress/limits';
import { countHeld, give, take } from '../../../server/world/rewards';
import { newLegend } from '../../../server/world/squad/outfit/Legend';
import { findNumber } from '../../../server/world/squad/outfit/numberSkills';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { GameModule } from '../../../src/names/GameModule';
import { equipForge } from '../../../src/names/squad/equip';
import { LegendState } from '../../../src/names/squad/legend';
import { Network } from '../../../src/net/Network';
import { pageHook } from '../../../src/start/pageHook';
import { startAlone } from '../activities/playing';
import { INTO } from '../harness/intoMatches';
import { finishMatch, playMatch } from '../harness/match';
import { type Move, play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { tapCell } from '../harness/tapCell';
import { answerYes } from '../harness/windows';
import { withoutGuides } from '../harness/withoutGuides';

const game = playGame();
const STAGE = 909;
const CRATE = 'equipShopMain/content/prefab_equipDrop/bg/red/btn_dropOne';
const STORMS = 'prefab_missionDetail/bottom/btnGroup';
const SOURCE = 'prefab_itemBreakDetail/window/taskGroup/view/content/line1';
const REFINING = 'prefab_mingrentangWindow/window/traits/refine';
const FORGE = 'equipShopMain/content/prefab_equipForge';
const ARENA_SHOP = 'prefab_arenaView/bg/sprite_ground_bg/content/prefab_shopView';
const CHAIN = 'prefab_clothchaunqiDetail/window/chuanqi';
const TEN = 4010;

const open =
  (path: string, module: string, ...args: unknown[]): Move =>
  () =>
    game.open(path, module, ...args);

const hold =
  (pic: string, num: number): Move =>
  async () =>
    game.change(account => {
      take(account, [itemReward(pic, countHeld(account, itemReward(pic, 1)))]);
      give(account, [itemReward(pic, num)]);
    });

const useAttempts: Move = async () =>
  game.change(account => {
    const attempts = attemptsAt(STAGE)!;
    if (left(account, attempts) > 0) use(account, attempts, left(account, attempts));
  });

const crownTen: Move = async () =>
  game.change(account => {
    findNumber(account, TEN)!.legend = { ...newLegend(), state: LegendState.empowering, round: 4, branch: 1 };
  });

beforeAll(async () => {
  withoutGuides();
  await game.enter();
});

it.each<[what: string, way: Move[], pay: Move[], place: string, price: string]>([
  [
    'a crate',
    [hold('icon_equipdraw03', 1), startAlone, 'prefab_toparound/right_bot/btn_equip'],
    [CRATE],
    CRATE,
    '[sprite_icon_diam]200',
  ],
  [
    'a talk with a coach',
    [() => startAlone(game, ActivityId.Coach), () => game.advance(1), open('prefab_coach', GameModule.Activity_Coach)],
    ['prefab_coach/btn_free'],
    'prefab_coach/btn_free',
    '谈判1次',
  ],
  [
    'a new offer of the shop',
    [open('Shop', GameModule.Shop)],
    ['Shop/daily_head/btn_refresh', answerYes],
    'Shop/daily_head/btn_refresh',
    '20',
  ],
  [
    'storms',
    [hold('icon_storm', 10), useAttempts, open('prefab_missionDetail', GameModule.Mission, 9, STAGE)],
    [`${STORMS}/btn_strikeNum`, answerYes],
    `${STORMS}/strike_diamCost`,
    '20',
  ],
  [
    'storms for a material',
    [
      hold('icon_storm', 10),
      useAttempts,
      open('item/prefab_itemBreakDetail', GameModule.Common, itemReward(stageMaterial(STAGE), 9)),
    ],
    [`${SOURCE}/btn_strikeNum`, answerYes],
    `${SOURCE}/strike_diamCost`,
    '20',
  ],
  [
    "refining a great member's traits",
    [
      hold('icon_greatrefine', 1),
      open('prefab_mingrentangWindow', GameModule.Mingrentang, 7003),
      'prefab_mingrentangWindow/window/tabs/traits',
    ],
    [`${REFINING}/buttons/btn_refine`],
    `${REFINING}/costs`,
    '[sprite_icon_diam]',
  ],
  [
    'new players on the market',
    [open('prefab_marketView', GameModule.Market)],
    ['prefab_marketView/refresh/btn_refresh'],
    'prefab_marketView/refresh/cost',
    '20',
  ],
  [
    'new goods in the arena',
    [open('prefab_arenaView', GameModule.Arena, null, 2)],
    [`${ARENA_SHOP}/btn_refresh`],
    `${ARENA_SHOP}/refresh`,
    '2/3',
  ],
  [
    "a piece's break",
    [
      open('equipShop/equipShopMain', GameModule.Equip, equipForge.break),
      () => tapCell(game, `${FORGE}/bgBottom/list`),
      `${FORGE}/bgBottom/btns/break/btnAuto`,
    ],
    [`${FORGE}/bgBottom/btns/break/btnBreak`],
    `${FORGE}/bgTop/content/break/detail/label_cap`,
    '80',
  ],
  [
    "a piece's star",
    [
      hold('item_equipstar', 1000),
      open('equipShop/equipShopMain', GameModule.Equip, equipForge.star),
      () => tapCell(game, `${FORGE}/bgBottom/list`),
    ],
    [`${FORGE}/bgBottom/btns/star/btnStar`],
    `${FORGE}/bgTop/content/star/detail/cost/rich_num`,
    '980/40',
  ],
  [
    'an empowerment',
    [
      crownTen,
      hold('icon_greatempower', 10),
      open('role/clothchuanqi/prefab_clothchaunqiDetail', GameModule.Common, TEN),
      `${CHAIN}/btngroup/btn_funeng`,
    ],
    [`${CHAIN}/content/prefab_clothfuneng/btngrouop/right`],
    `${CHAIN}/content/prefab_clothfuneng/btngrouop/right`,
    '8/2',
  ],
])('shows the next price of %s, after an answer got lost', async (_, way, pay, place, price) => {
  await play(game, way);
  await game.advance(1);
  game.network.delay = 800;
  await play(game, pay);
  await game.advance(1);
  game.network.cut();
  game.network.delay = 0;
  game.network.restore();
  await game.waitForText(place, price);
  pageHook.closeAll();
});

it('leaves the materials of a break chosen when the connection comes back', async () => {
  await play(game, [
    open('equipShop/equipShopMain', GameModule.Equip, equipForge.break),
    () => tapCell(game, `${FORGE}/bgBottom/list`),
    `${FORGE}/bgBottom/btns/break/btnAuto`,
  ]);
  const chance = `${FORGE}/bgTop/content/break/detail/chance/rich_result`;
  await game.waitForText(chance, '100');
  game.network.cut();
  game.network.restore();
  await game.advance(2);
  expect(game.textOf(chance)).toContain('100');
  pageHook.closeAll();
});

it('leaves the piece chosen that came after a refused star when the connection comes back', async () => {
  const star = `${FORGE}/bgBottom/btns/star/btnStar`;
  const detail = `${FORGE}/bgTop/content/star/detail`;
  await play(game, [
    hold('item_equipstar', 1000),
    open('equipShop/equipShopMain', GameModule.Equip, equipForge.star),
    () => tapCell(game, `${FORGE}/bgBottom/list`),
    hold('item_equipstar', 0),
    star,
    () => game.waitForText('Toast', '装备之星不足'),
    () => tapCell(game, `${FORGE}/bgBottom/list`, 1),
  ]);
  const chosen = game.textOf(detail);
  game.network.cut();
  game.network.restore();
  await game.advance(2);
  expect(game.textOf(detail)).toBe(chosen);
  pageHook.closeAll();
});

it('ends no match of a stage whose screen lies below', async () => {
  game.change(account => Object.assign(playerOf(account), { energy: 100 }));
  await play(game, INTO.stage);
  await playMatch(game, { until: () => ownMatchOf(game.veteran)!.seat.next > 1 });
  game.network.cut();
  game.network.restore();
  await game.advance(2);
  expect(ownMatchOf(game.veteran)!.result).toBeUndefined();
  await finishMatch(game);
});

it('holds nobody on the screen of the coaches when the server stops answering for it', async () => {
  await startAlone(game, ActivityId.Coach, ActivityId.CoachTanPanLeader);
  await game.advance(1);
  await game.open('prefab_coach', GameModule.Activity_Coach);
  const { connMgr } = Network.Instance;
  const hear = connMgr.onMessage.bind(connMgr);
  const ear = vi.spyOn(connMgr, 'onMessage').mockImplementation(reply => {
    if (reply.requestId === 0 || reply.command !== 'activity@getInfo') hear(reply);
  });
  game.network.cut();
  game.network.restore();
  for (let taps = 0; taps < 4; taps++) await game.tap('Modal/btn_retry');
  await game.tap('prefab_coach/btn_back');
  ear.mockRestore();
});
