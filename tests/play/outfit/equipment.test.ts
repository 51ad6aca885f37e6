import { beforeAll, expect, it, vi } from 'vitest';
import { equipmentReward, itemReward } from '../../../content/catalogue/rewards';
import { forceActivity } from '../../../server/world/activities/registry';
import { playerOf } from '../../../server/world/player';
import { give } from '../../../server/world/rewards';
import { pieceOf, piecesOf } from '../../../server/world/squad/outfit/equipment';
import { equipmentOf, pieceCaps } from '../../../server/world/squad/outfit/Piece';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { GameModule } from '../../../src/names/GameModule';
import { equipForge, MOST_DECOMPOSED } from '../../../src/names/squad/equip';
import { EquipShopMain } from '../../../src/squad/equip/EquipShopMain';
import { shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { tapCell } from '../harness/tapCell';
import { answerYes, closeRewards, toastText } from '../harness/windows';
import { closeResult } from './playing';

const game = playGame();
const pieces = () => piecesOf(game.veteran);
const DROP = 'equipShopMain/content/prefab_equipDrop';
const FORGE = 'equipShopMain/content/prefab_equipForge';
const DETAIL = 'prefab_equipDetail/window/body';
const KEEPER = 1;

beforeAll(() => game.enter());

it('draws for nothing, then from an event with diamonds for the tickets that are lacking', async () => {
  const account = game.veteran;
  game.change(() => {
    forceActivity(account, ActivityId.EquipSpecDrop4, 'start');
    Object.assign(playerOf(account), { redItemNum: 3, purpleItemNum: 0 });
  });
  for (const id of [50, 56, 57]) core.storage.set(`equipDropView_spec_${account.playerId}_${id} `, '1');
  const [owned, diamonds] = [pieces().length, playerOf(account).diam];
  await game.tap('prefab_toparound/right_bot/btn_equip');
  await game.waitFor(() => game.textOf(`${DROP}/bg/purple/btn_dropNum/txt`) === '免费');
  await game.tap(`${DROP}/bg/purple/btn_dropNum`);
  await closeRewards(game);
  await game.waitFor(`${DROP}/bg/purple/label_cd`);
  game.change(() => Object.assign(playerOf(account), { purpleItemNum: 10 }));
  await game.tap(`${DROP}/tags/view/content/normal/btn`);
  await game.waitFor(() => game.textOf(`${DROP}/bg/purple/btn_dropNum/txt`) === '抽10次');

  await game.tap(`${DROP}/tags/view/content/activity_101/btn`);
  await game.waitFor(() => game.textOf(`${DROP}/bg/red/label_title`) === '门神降临箱');
  await game.tap(`${DROP}/bg/red/btn_detail`);
  await game.waitFor(() => game.textOf('equipShopMain/odds/window/rows/prp6/txtPrp') === '3%');
  await game.tap('equipShopMain/odds/window');
  await game.tap(`${DROP}/bg/red/btn_dropTen`);
  await answerYes(game);
  await closeRewards(game);
  await game.waitFor(() => game.textOf(`${DROP}/bg/red/label_daily`) === '今日已抽 10/200');
  expect([pieces().length - owned, diamonds - playerOf(account).diam]).toEqual([11, 1400]);
  const best = pieces()
    .slice(-10)
    .map(equipmentOf)
    .filter(({ quality }) => quality >= 5);
  expect(new Set(best.map(({ suit }) => suit.memberType))).toEqual(new Set(['0']));
  await game.advance(1);
  gcore.uiMgr.closeAllDialog();
});

it('breaks a piece through with what is chosen for it, and offers the next break', async () => {
  await game.tap('equipShopMain/bottom/tabs/btnBreak');
  await tapCell(game, `${FORGE}/bgBottom/list`, 0);
  await game.tap(`${FORGE}/bgBottom/btns/break/btnAuto`);
  await tapCell(game, `${FORGE}/bgBottom/list`, 12);
  expect(await toastText(game)).toContain('100%');
  await game.tap(`${FORGE}/bgBottom/btns/break/btnBreak`);
  await closeResult(game, 'prefab_equipBreakResult');
  expect(pieces().filter(({ breakLv }) => breakLv === 1)).toHaveLength(1);
  expect(game.textOf(`${FORGE}/bgTop/content/break/detail/label_cap`)).toContain('80');
});

it('changes the number of a piece', async () => {
  const piece = () => pieces().find(({ breakLv }) => breakLv === 1)!;
  const before = piece().numFlag;
  await game.tap('equipShopMain/bottom/tabs/btnNum');
  await tapCell(game, `${FORGE}/bgBottom/list`, 0);
  await game.tap(`${FORGE}/bgTop/content/num/detail/btnNumber`);
  await tapCell(game, 'equipShopMain/prefab_numSelec/window/ItemList', 0);
  await game.tap('equipShopMain/prefab_numSelec/window/btn_close');
  await game.tap(`${FORGE}/bgBottom/btns/num/btnNum`);
  await closeResult(game, 'prefab_equipNumResult');
  expect(piece().numFlag).toBe(before === 1 ? 2 : 1);
  expect(shows(`${FORGE}/bgTop/content/num/detail`)).toBe(false);
});

it('chooses no piece that the server refuses', async () => {
  await game.tap('equipShopMain/bottom/tabs/btnDecompose');
  await game.advance(0.5);
  const gone = game.change(() => (pieces() as unknown[]).splice(0));
  await tapCell(game, `${FORGE}/bgBottom/list`, 0);
  await toastText(game);
  game.change(() => (pieces() as unknown[]).push(...gone));
  await tapCell(game, `${FORGE}/bgBottom/list`, 1);
  await game.waitFor(() => game.textOf(`${FORGE}/bgTop/content/decompose/detail/label_count`) === '1/50');
  await tapCell(game, `${FORGE}/bgBottom/list`, 1);
});

it('decomposes by itself only purple and orange pieces that nobody wears', async () => {
  const isSpare = (piece: ReturnType<typeof pieceOf>) => !piece.pmId && [3, 4].includes(equipmentOf(piece).quality);
  const kept = pieces().filter(piece => !isSpare(piece));
  await game.tap('equipShopMain/bottom/tabs/btnDecompose');
  await game.advance(0.5);
  await game.tap(`${FORGE}/bgBottom/btns/decompose/btnAuto`);
  await game.tap(`${FORGE}/bgBottom/btns/decompose/btnDecompose`);
  await closeRewards(game);
  expect(pieces()).toEqual(kept);
  await game.tap(`${FORGE}/bgBottom/btns/decompose/btnAuto`);
  expect(await toastText(game)).toContain('没有可以');
  await game.tap('equipShopMain/btnBack');
});

it("replaces a player's piece, levels it, takes that back, and goes on to give it a star", async () => {
  const shirt = () => pieces().find(piece => piece.pmId === KEEPER && equipmentOf(piece).type === 1)!;
  const former = shirt().id;
  const card = await game.open('role/prefab_commonRoleDetail', GameModule.Common, 1, KEEPER);
  const slot = `${card.find('window/top/detail/equip/slots')!.children[0]!.path}/card`;
  await game.tap(slot);
  await game.tap(`${DETAIL}/btns/btn_wear`);
  await tapCell(game, 'prefab_equipListView/window/ItemList', 1);
  await game.tap(`${DETAIL}/btns/btn_wear`);
  await game.waitFor(() => !shows('prefab_equipDetail') && !shows('prefab_equipListView'));
  expect(pieceOf(game.veteran, former).pmId).toBe(0);

  await game.tap(slot);
  await game.tap(`${DETAIL}/btns/btn_upLv`);
  await game.waitFor(() => shirt().lv === 2);
  await game.advance(3);
  await game.tap(`${DETAIL}/btn_reset`);
  await game.advance(1);
  await game.tap('prefab_rebuildWindow/window/btn');
  await closeRewards(game);
  expect(shirt().lv).toBe(1);

  await game.tap(`${DETAIL}/btns/btn_star`);
  await game.tap(`${FORGE}/bgBottom/btns/star/btnStar`);
  await closeResult(game, 'prefab_equipStarResult');
  expect(shirt().star).toBe(1);
});

it('asks before it takes a piece from another player', async () => {
  const DEFENDER = 2;
  const shirt = () => pieces().find(piece => piece.pmId === DEFENDER && equipmentOf(piece).type === 1);
  await game.tap('equipShopMain/btnBack');
  const taken = pieces().find(piece => piece.pmId === DEFENDER + 2 && equipmentOf(piece).type === 1)!;
  const card = await game.open('role/prefab_commonRoleDetail', GameModule.Common, 1, DEFENDER);
  await game.advance(1);
  await game.open('prefab_equipDetail', GameModule.Equip, card.get('CommonRoleDetail'), taken.id, 2);
  await game.tap(`${DETAIL}/btns/btn_wear`);
  await game.tap('prefab_equipConfirm/window/btn_cancel');
  expect(shirt()?.id).not.toBe(taken.id);
  await game.tap(`${DETAIL}/btns/btn_wear`);
  await game.tap('prefab_equipConfirm/window/btn_equip');
  await game.waitFor(() => shirt()?.id === taken.id);
});

it('marks a failed break and offers it again; the last one brings a star', async () => {
  const RED_SHIRT = 3051;
  const { id } = game.change(() => {
    give(game.veteran, [equipmentReward(RED_SHIRT), itemReward('item_iron', 100)]);
    const piece = pieces().at(-1)!;
    return Object.assign(piece, { breakLv: pieceCaps(piece).maxBreakLv - 1 });
  });
  const piece = () => pieceOf(game.veteran, id);
  await game.advance(4);
  gcore.uiMgr.closeAllDialog();
  await game.open('equipShop/equipShopMain', GameModule.Equip, equipForge.break, id);
  await tapCell(game, `${FORGE}/bgBottom/list`, 0);
  const badLuck = vi.spyOn(game.platform, 'random').mockReturnValue(0.99);
  await game.tap(`${FORGE}/bgBottom/btns/break/btnBreak`);
  await game.waitFor(`${FORGE}/bgTop/fail`);
  badLuck.mockRestore();
  expect(piece().luckyPoint).toBeGreaterThan(0);

  await game.advance(2);
  await game.tap(`${FORGE}/bgBottom/btns/break/btnAuto`);
  await game.tap(`${FORGE}/bgBottom/btns/break/btnBreak`);
  await closeResult(game, 'prefab_equipBreakResult');
  await closeResult(game, 'prefab_equipStarResult');
  expect([piece().star, shows(`${FORGE}/bgTop/content/break/detail`)]).toEqual([1, false]);
});

it('shows the tab that was chosen last, whatever replies are on their way', async () => {
  const screen = (await game.waitFor('equipShopMain')).get(EquipShopMain)!;
  screen.enterForge(equipForge.decompose);
  screen.enterForge(equipForge.num);
  await game.advance(1);
  const best = pieces().filter(piece => equipmentOf(piece).quality === 6);
  const cells = (await game.waitFor(`${FORGE}/bgBottom/list/view/content`)).children.filter(cell => cell.active);
  expect([shows(`${FORGE}/bgTop/content/num`), cells.length]).toEqual([true, best.length]);
  await game.tap('equipShopMain/btnBack');
});

it('draws nothing into a full bag, says so once in the forge, and draws again when there is room', async () => {
  const PURPLE_SHIRT = 3011;
  const FULL = 501;
  const drawYellow = async () => {
    await game.tap('equipShopMain/bottom/tabs/btnDrop');
    await game.advance(1);
    await game.tap(`${DROP}/bg/yellow/btn_dropNum`);
  };
  game.change(() => give(game.veteran, [{ ...equipmentReward(PURPLE_SHIRT), num: FULL - pieces().length }]));
  await game.open('equipShop/equipShopMain', GameModule.Equip, equipForge.star);
  await game.tap('prefab_tip_window/window/btn_right');
  await drawYellow();
  expect([await toastText(game), pieces().length]).toEqual(['装备背包已满，请先分解一些装备', FULL]);
  await game.tap('equipShopMain/bottom/tabs/btnBreak');
  await game.advance(1);
  expect(shows('prefab_tip_window')).toBe(false);

  await game.tap('equipShopMain/btnBack');
  await game.open('equipShop/equipShopMain', GameModule.Equip, equipForge.star);
  await answerYes(game);
  await game.advance(0.5);
  await game.tap(`${FORGE}/bgBottom/btns/decompose/btnAuto`);
  await game.tap(`${FORGE}/bgBottom/btns/decompose/btnDecompose`);
  await closeRewards(game);
  await drawYellow();
  await closeRewards(game);
  expect(pieces()).toHaveLength(FULL - MOST_DECOMPOSED + 1);
});
