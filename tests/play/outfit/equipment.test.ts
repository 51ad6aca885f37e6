import { beforeAll, expect, it } from 'vitest';
import { forceActivity } from '../../../server/world/activities/registry';
import { playerOf } from '../../../server/world/player';
import { pieceOf, piecesOf } from '../../../server/world/squad/equipment';
import { equipmentOf } from '../../../server/world/squad/Piece';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { ActivityId } from '../../../src/names/ActivityId';
import { GameModule } from '../../../src/names/GameModule';
import { playGame } from '../harness/playGame';
import { tapCell } from '../harness/tapCell';
import { answerYes, closeRewards, toastText } from '../harness/windows';
import { closeResult, shows, veteranOf } from './playing';

const game = playGame();
const pieces = () => piecesOf(veteranOf(game));
const DROP = 'equipShopMain/content/prefab_equipDrop';
const FORGE = 'equipShopMain/content/prefab_equipForge';
const DETAIL = 'prefab_equipDetail/window/body';
const KEEPER = 1;

beforeAll(() => game.enter());

it('draws for nothing, then from an event with diamonds for the tickets that are lacking', async () => {
  const account = veteranOf(game);
  game.server.world.run(() => {
    forceActivity(account, ActivityId.EquipSpecDrop4, 'start');
    playerOf(account).redItemNum = 3;
  });
  for (const id of [50, 56, 57]) core.storage.set(`equipDropView_spec_${account.playerId}_${id} `, '1');
  const [owned, diamonds] = [pieces().length, playerOf(account).diam];
  await game.tap('prefab_toparound/right_bot/btn_equip');
  await game.waitFor(() => game.textOf(`${DROP}/bg/purple/btn_dropNum/txt`) === '免费');
  await game.tap(`${DROP}/bg/purple/btn_dropNum`);
  await closeRewards(game);
  await game.waitFor(`${DROP}/bg/purple/label_cd`);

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
  expect(pieceOf(veteranOf(game), former).pmId).toBe(0);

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
