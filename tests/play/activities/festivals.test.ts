import { beforeAll, expect, it } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { give } from '../../../server/world/rewards';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { GameModule } from '../../../src/names/GameModule';
import { findNode } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { closeRewards, lookInto } from '../harness/windows';
import { FIRST_SLOT, festivalBanner } from './ActivityCase';
import { startAlone } from './playing';

const game = playGame();
const HUB = 'prefab_peaksummer/window';

const drawnOnHub = () => findNode(`${HUB}/rewards_1`)!.children.filter(slot => slot.find('card/hasGet')!.active).length;

beforeAll(async () => {
  await game.enter();
  game.dropPayPoints();
});

it('draws the whole board in its two windows, and then no more', async () => {
  await startAlone(game, ActivityId.CNYbianPao);
  game.change(account => give(account, [itemReward('icon_firecracker', 45)]));
  await game.tap(FIRST_SLOT);
  await game.tap(`${HUB}/btn_more`);
  await game.tap(festivalBanner(ActivityId.CNYbianPao));
  await game.advance(0.5);
  await lookInto(game, 'prefab_tianma/window/btnDetail', 'prefab_tianma_preview', /天马套装/);
  await lookInto(game, 'prefab_tianma/window/btnPack', 'prefab_pack', /¥\d/);
  await game.tap('prefab_tianma/window/btnUse');
  await closeRewards(game);
  await game.tap('prefab_tianma/window/btn_close');
  await game.tap('prefab_activity_common_list/window/btn_close');
  await game.waitFor(() => drawnOnHub() === 1);

  await game.tap(`${HUB}/skip/btn_skip`);
  for (let draws = 1; draws < 15; draws++) {
    await game.tap(`${HUB}/btnUse`);
    await closeRewards(game);
  }
  expect(drawnOnHub()).toBe(15);
  expect(game.textOf(`${HUB}/btnUse`)).toBe('已完成');
});

it('gives the grand prize with the seventh purchase, and tells its opener when it closes', async () => {
  let closings = 0;
  await startAlone(game, ActivityId.LianGou);
  await game.advance(1);
  const window = await game.open('prefab_liangou', GameModule.Activity_Liangou, () => closings++);
  for (const price of [6, 6, 30, 30, 30, 68, 68]) {
    expect(window.find('window/liangou/reward/hasGet')!.active).toBe(false);
    await game.tapText('prefab_liangou/window/tableview', `¥${price}`);
    await closeRewards(game);
  }
  // The grand prize has a window of its own.
  await closeRewards(game);
  expect(window.find('window/liangou/reward/hasGet')!.active).toBe(true);
  await game.tap('prefab_liangou/window/btn_close');
  expect(closings).toBe(1);
});

it("hands out the day's firecrackers from the festival's first window", async () => {
  await startAlone(game, ActivityId.CNYbianPao, ActivityId.CNYSign);
  await game.tap(FIRST_SLOT);
  await game.tap(`${HUB}/btn_everyday`);
  await closeRewards(game);
  await game.tap('prefab_peakSign/window/btn_close');
});
