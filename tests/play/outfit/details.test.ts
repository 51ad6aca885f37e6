import { beforeAll, beforeEach, expect, it } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { videos } from '../../../content/catalogue/videos';
import { give, showReward } from '../../../server/world/rewards';
import { videoRecord } from '../../../server/world/squad/videos';
import { gcore } from '../../../src/core/gcore';
import { GameModule } from '../../../src/names/GameModule';
import { playGame } from '../harness/playGame';
import { tapCell } from '../harness/tapCell';
import { closeRewards, toastText } from '../harness/windows';
import { shows, veteranOf } from './playing';

const game = playGame();
const held = (pic: string) => showReward(veteranOf(game), itemReward(pic, 0)).currNum;
const inBag = (pic: string) => ({ ...itemReward(pic, held(pic)), itemId: itemReward(pic, 0).id });

beforeAll(() => game.enter());
beforeEach(() => gcore.uiMgr.closeAllDialog());

it("lists a random box's odds, which make up the whole", async () => {
  await game.open('item/prefab_itemCasualDetail', GameModule.Common, null, inBag('box_gold'));
  await game.advance(1);
  await game.tap('prefab_itemCasualDetail/window/item/btn_odds');
  const odds = await game.waitFor(() => game.textOf('prefab_previewPrp/window/odds')?.match(/[\d.]+(?=%)/g));
  expect(odds!.reduce((sum, one) => sum + Number(one), 0)).toBeCloseTo(100, 0);
});

it('opens mixed boxes by twenties, once something is chosen', async () => {
  const BOX = 'prefab_itemManualMixDetail/window';
  game.server.world.run(() => give(veteranOf(game), [itemReward('box_mix', 45)]));
  const before = held('box_mix');
  await game.open('item/prefab_itemManualMixDetail', GameModule.Common, null, { ...inBag('box_mix'), param2: 20 }, 0);
  await game.tap(`${BOX}/use/btn_use`);
  expect(await toastText(game)).toContain('选');
  await tapCell(game, `${BOX}/contents`, 0);
  await game.tap(`${BOX}/use/btn_use`);
  await closeRewards(game);
  expect(held('box_mix')).toBe(before % 20);
});

it('marks the levels of a skill that want more stars', async () => {
  const lvInfo = [2, 3].map((needStar, i) => ({ lv: i + 1, needStar, intro: '射门提高' }));
  const skill = { name: '绝杀', pic: 'SJK', type: 1, lvInfo };
  await game.open('role/mingrentang/prefab_mingrentangRoleSkillDetail_big', GameModule.Common, skill, 2);
  const line = (k: number) =>
    `prefab_mingrentangRoleSkillDetail_big/window/levels/view/content/skilltxt${k}/rich_intro`;
  await game.waitFor(line(2));
  expect([1, 2].map(k => game.textOf(line(k))?.includes('解锁'))).toEqual([false, true]);
});

it('leads from the news of a video to the videos', async () => {
  const videoSkill = videoRecord(veteranOf(game), videos[0]!.skill.id);
  await game.open('role/skillvideo/prefab_skillvideo_open', GameModule.Common, { videoSkill });
  await game.tap('prefab_skillvideo_open/window/btn_go');
  await game.waitFor('prefab_skillvideo');
  expect(shows('prefab_skillvideo_open')).toBe(false);
});
