import { beforeAll, expect, it, vi } from 'vitest';
import { playerById } from '../../../content/catalogue/players';
import { itemReward } from '../../../content/catalogue/rewards';
import { ticketsOf } from '../../../server/features/draws/terms';
import { forceActivity } from '../../../server/world/activities/registry';
import { extendMonthCard } from '../../../server/world/money/monthCards';
import { playerOf } from '../../../server/world/player';
import { count } from '../../../server/world/progress/counters';
import { give, take } from '../../../server/world/rewards';
import { cardsOf } from '../../../server/world/squad/roster';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { ReviewAnswer } from '../../../src/names/hosts/ReviewAnswer';
import { MonthCard } from '../../../src/names/shop';
import { EVENT_POOLS } from '../../../src/names/squad/draws';
import { Actions, Network } from '../../../src/net/Network';
import { TAG_NORMAL, tagOf } from '../../../src/squad/drop/DropModel';
import { DropView } from '../../../src/squad/drop/DropView';
import { shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { answerYes, closeRewards, toastText } from '../harness/windows';

const game = playGame({ system: { kind: 'desktopBrowser' } });
const EVENT = ActivityId.WuJieJinGong;
const TAGS = 'prefab_drop/stage/tags/view/content';
const REVEAL = 'prefab_drop/reward/prefab_drop_result/btn_get';

const owned = (position?: number) =>
  cardsOf(game.veteran)
    .filter(({ memberId }) => position === undefined || playerById(memberId)!.type === position)
    .reduce((sum, { copies }) => sum + copies, 0);

async function welcomeOne(): Promise<void> {
  await game.waitFor(() => shows(REVEAL) || shows('DropReward'));
  if (shows(REVEAL)) await game.tap(REVEAL);
  await closeRewards(game);
  await game.advance(1);
  gcore.uiMgr.closeAllDialog();
}

beforeAll(async () => {
  await game.enter();
  game.change(() => {
    for (const [id] of EVENT_POOLS) forceActivity(game.veteran, id, id === EVENT ? 'start' : 'stop');
  });
  await game.tap('prefab_toparound/right_bot/btn_drop');
  await game.advance(1);
});

it('draws a player of the chosen position, whose odds can be looked at', async () => {
  const KEEPERS = 0;
  const keepers = owned(KEEPERS);
  game.change(() => {
    extendMonthCard(game.veteran, MonthCard.normal, 30);
    count(game.veteran, 'playerDrawn', 50);
  });
  await game.tap(`${TAGS}/tag${TAG_NORMAL}/btn`);
  await game.tap('prefab_drop/stage/side/btn_line');
  await game.tap('prefab_line/window/btn_prop');
  await game.tap(`prefab_line_prop/window/tabs/line${KEEPERS}`);
  await game.waitForText('prefab_line_prop/window/label_title', '门将');
  await game.tap('prefab_line_prop/window/btn_close');
  await game.tap('prefab_line/window/btn_draw');
  expect(await toastText(game)).toContain('位置');
  await game.tap(`prefab_line/window/line${KEEPERS}`);
  await game.tap('prefab_line/window/btn_draw');
  await welcomeOne();
  expect(owned(KEEPERS)).toBe(keepers + 1);
});

it('stays with the pool that was chosen last, and lets its stars walk', async () => {
  const { model } = (await game.waitFor('prefab_drop')).get(DropView)!;
  const floor = await game.waitFor('prefab_drop/stage/role');
  model.select(tagOf(EVENT));
  model.select(TAG_NORMAL);
  await game.advance(1);
  expect([shows(`${TAGS}/tag${TAG_NORMAL}/selected`), floor.children.length]).toEqual([true, 0]);

  const before = owned();
  await game.tap(`${TAGS}/tag${tagOf(EVENT)}/btn`);
  await game.waitFor(() => floor.children.some(({ x }) => x !== 0));
  await game.tap('prefab_drop/btns/left/btn_get');
  await welcomeOne();
  expect(owned()).toBe(before + 1);
});

it('reveals no player before his portrait is there', async () => {
  const load = core.loader.load.bind(core.loader);
  const portraits: (() => void)[] = [];
  const hold = vi.spyOn(core.loader, 'load').mockImplementation(request => {
    if (request.path?.includes('player_full')) portraits.push(() => load(request));
    else load(request);
  });
  game.change(() => give(game.veteran, [itemReward('icon_draw', 10)]));
  await game.tap(`${TAGS}/tag${TAG_NORMAL}/btn`);
  await game.tap('prefab_drop/btns/right/btn_get');
  await game.waitFor('prefab_drop/reward/prefab_drop_result');
  await game.advance(5);
  expect(shows(REVEAL)).toBe(false);
  hold.mockRestore();
  for (const arrive of portraits) arrive();
  await game.waitFor(REVEAL);
  while (!shows('DropReward')) {
    if (shows(REVEAL)) await game.tap(REVEAL);
    await game.advance(1);
  }
  await closeRewards(game);
  gcore.uiMgr.closeAllDialog();
});

it('sells no draw to somebody who goes on tapping for the free one whose answer got lost', async () => {
  const button = 'prefab_drop/btns/left/btn_get';
  game.change(() => give(game.veteran, [itemReward('icon_draw', 1)]));
  await game.tap(`${TAGS}/tag${TAG_NORMAL}/btn`);
  await game.waitForText(`${button}/txt`, '免费招募');
  const before = owned();
  const { x, y } = (await game.waitFor(button)).worldPosition;
  game.network.delay = 500;
  await game.tap(button);
  await game.advance(0.7);
  game.network.cut();
  // Other questions, which the server's news bring about, would cover the button.
  const news = vi.spyOn(game.server.world, 'push').mockImplementation(() => {});
  game.network.restore();
  while (game.textOf(`${button}/txt`) !== '招募一次') {
    game.finger.tap({ x, y });
    await game.advance(0.1);
  }
  game.finger.tap({ x, y });
  await game.advance(2);
  game.network.delay = 0;
  news.mockRestore();
  expect(owned()).toBe(before + 1);
});

it('asks for a review after a draw when the server wants one, and sends the answer', async () => {
  const send = vi.spyOn(Network.Instance, 'send');
  game.change(() => game.server.world.push(game.veteran, 'push@like', {}));
  await game.tap(`${TAGS}/tag${TAG_NORMAL}/btn`);
  await game.tap('prefab_drop/btns/left/btn_get');
  await game.waitFor(() => shows(REVEAL) || shows('DropReward'));
  if (shows(REVEAL)) await game.tap(REVEAL);
  await closeRewards(game);
  await game.tap('prefab_goodreview/window/btn_next');
  expect(send).toHaveBeenCalledWith(Actions.Like_mark, expect.any(Function), ReviewAnswer.later);
});

it('gives nothing for diamonds that have gone since the price was shown', async () => {
  const before = owned();
  game.change(() => take(game.veteran, [itemReward('icon_draw', ticketsOf(game.veteran))]));
  await game.tap(`${TAGS}/tag${TAG_NORMAL}/btn`);
  await game.tap('prefab_drop/btns/right/btn_get');
  game.change(() => Object.assign(playerOf(game.veteran), { diam: 10 }));
  await answerYes(game);
  expect([await toastText(game), owned(), playerOf(game.veteran).diam]).toEqual(['钻石不足', before, 10]);
});
