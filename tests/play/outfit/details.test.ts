import { beforeAll, beforeEach, expect, it } from 'vitest';
import { playersOf } from '../../../content/catalogue/players';
import { itemReward } from '../../../content/catalogue/rewards';
import { BALL, effectsOf } from '../../../content/catalogue/squad/collectibles';
import { videos } from '../../../content/catalogue/squad/videos';
import { forceActivity } from '../../../server/world/activities/registry';
import { playerOf } from '../../../server/world/player';
import { countHeld } from '../../../server/world/rewards';
import { type Card, playerOn } from '../../../server/world/squad/cards/Card';
import { starUp } from '../../../server/world/squad/cards/cardStars';
import { videoRecord } from '../../../server/world/squad/cards/videos';
import { cabinet } from '../../../server/world/squad/collectibles';
import { addCard, cardOf, cardsOf } from '../../../server/world/squad/roster';
import { bonusLevelOf, staff } from '../../../server/world/structures/posts';
import { gcore } from '../../../src/core/gcore';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { VideoState } from '../../../src/names/squad/growth';
import { shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { tapCell } from '../harness/tapCell';
import { closeRewards, toastText } from '../harness/windows';
import { CARD, closeResult, openCard, SQUAD } from './playing';

// The small windows of the bag and the squad, each by the taps that lead to it from the town.

const game = playGame();
const BAG = 'prefab_bag/window/ItemList';

const held = (pic: string) => countHeld(game.veteran, itemReward(pic, 0));
const copies = (isCounted: (card: Card) => boolean) =>
  cardsOf(game.veteran)
    .filter(isCounted)
    .reduce((sum, card) => sum + card.copies, 0);

beforeAll(() => game.enter());
beforeEach(async () => {
  // The banner of the team's new strength goes by itself.
  await game.advance(4);
  gcore.uiMgr.closeAllDialog();
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  await game.tap('prefab_topnav/btn_shequ');
});

it("lists a random box's odds, which make up the whole", async () => {
  await game.tap('prefab_toparound/right_bot/btn_bag');
  await tapCell(game, BAG, 1);
  await game.tap('prefab_itemCasualDetail/window/item/btn_odds');
  const odds = await game.waitFor(() => game.textOf('prefab_previewPrp/window/odds')?.match(/[\d.]+(?=%)/g));
  expect(odds!.reduce((sum, one) => sum + Number(one), 0)).toBeCloseTo(100, 0);
});

it('opens mixed boxes by twenties, once something is chosen', async () => {
  const BOX = 'prefab_itemManualMixDetail/window';
  const before = held('box_mix');
  await game.tap('prefab_toparound/right_bot/btn_bag');
  await tapCell(game, BAG, 2);
  await game.tap(`${BOX}/use/btn_use`);
  expect(await toastText(game)).toContain('选');
  await tapCell(game, `${BOX}/contents`, 0);
  await game.tap(`${BOX}/use/btn_use`);
  await closeRewards(game);
  expect(held('box_mix')).toBe(before % 20);
});

it("marks the levels of a great member's skill that want more stars", async () => {
  const line = (k: number) =>
    `prefab_mingrentangRoleSkillDetail_big/window/levels/view/content/skilltxt${k}/rich_intro`;
  await game.tap(SQUAD);
  await game.tapText('prefab_role/ToggleGroup', '名人堂');
  await tapCell(game, 'prefab_role/mingrentangView', 2, 'role/btn_info');
  await game.tap('prefab_mingrentangWindow/window/details/skills/skill_2');
  await game.waitFor(line(3));
  expect([1, 2, 3].map(k => game.textOf(line(k))?.includes('解锁'))).toEqual([false, false, true]);
});

it('advances spare cards by threes, as many as its window has said', async () => {
  const WINDOW = 'prefab_upStarAuto/window';
  const before = copies(({ quality }) => quality === 4);
  await game.tap(SQUAD);
  await game.tap('prefab_role/btnGroup/btn_autoUp');
  await game.waitFor(() => game.textOf(`${WINDOW}/ori2/txt_num`)?.endsWith('15'));
  await game.tap(`${WINDOW}/btn_confirm`);
  await closeRewards(game);
  expect(copies(({ quality }) => quality === 4)).toBe(before + 5);
});

it('leads from the star that unlocks a video to the videos', async () => {
  const { player } = videos.find(({ skill }) => videoRecord(game.veteran, skill.id).state === VideoState.locked)!;
  const card = game.change(() => Object.assign(addCard(game.veteran, player.memberId), { star: 1 }));
  await openCard(game, card);
  await game.tap(`${CARD}/btn_star_tag`);
  await game.tap(`${CARD}/upStar/cost1/prefab_commonRoleCard`);
  await game.tap('prefab_upStarList/window/btn_confirm');
  await game.tap(`${CARD}/upStar/btn/btn_upStar`);
  await closeResult(game, 'prefab_roleUpStarResult');
  await game.tap('prefab_skillvideo_open/window/btn_go');
  await game.waitFor('prefab_skillvideo');
  expect(['prefab_skillvideo_open', CARD].map(shows)).toEqual([false, false]);
});

it('welcomes no card that a reset gives back as a new player', async () => {
  const FORWARDS = 4;
  const stranger = (quality: number) =>
    playersOf(quality, FORWARDS).find(({ memberId, sp }) => !sp && !copies(card => card.memberId === memberId))!;
  const card = game.change(() => {
    const [own, spent] = [4, 3].map(quality => addCard(game.veteran, stranger(quality).memberId));
    starUp(game.veteran, own!.id, String(spent!.id));
    return Object.assign(own!, { lv: 2 });
  });
  await openCard(game, card);
  await game.tap(`${CARD}/upLevel/btn_rebuild`);
  await game.advance(0.5);
  await game.tap('prefab_rebuildWindow/window/btn');
  await game.waitFor('DropReward/prefab_drop_common');
  await closeRewards(game);
  expect(cardOf(game.veteran, card.id).star).toBe(0);
});

it("tells that a seated player's bonus has risen with his level, and leads to the posts", async () => {
  const card = game.change(() =>
    Object.assign(cardOf(game.veteran, staff(game.veteran).seated[0]!.cardId), { lv: 41 }),
  );
  await openCard(game, card);
  await game.tap(`${CARD}/upLevel/btn_upLevel`);
  await game.waitFor(() => game.textOf('prefab_appointUpLv/label_intro')?.includes(playerOn(card).name));
  expect(game.textOf('prefab_appointUpLv/label_lv')).toContain(String(bonusLevelOf(card)));
  await game.tap('prefab_appointUpLv/btn_go');
  await game.waitFor('prefab_appoint');
});

it('shows the ball of the cheapest pack by itself to one who lacks it, before the rest', async () => {
  game.change(() => {
    forceActivity(game.veteran, ActivityId.YiYuanTeHui, 'start');
    playerOf(game.veteran).payPoint = 0;
    cabinet(game.veteran).ids = [];
  });
  await game.tap('prefab_toparound/left_top/btn_list/btn_yyth');
  await game.tap('prefab_yyth/window/btnBuy');
  await game.waitFor(() => game.textOf('prefab_dropCollect')?.includes(effectsOf(BALL).effectIntro));
  await closeResult(game, 'prefab_dropCollect');
  await closeRewards(game);
});
