import { expect, it } from 'vitest';
import { hasMonthCard } from '../../../server/world/money/monthCards';
import { popMgr } from '../../../src/core/view/popup/popMgr';
import { ScrollView } from '../../../src/engine/widgets/ScrollView';
import { mainGuide } from '../../../src/model/guides';
import { GameModule } from '../../../src/names/GameModule';
import { MonthCard } from '../../../src/names/shop';
import { returnToLogin } from '../../../src/net/connection/returnToLogin';
import { pageHook } from '../../../src/start/pageHook';
import { findNode } from '../harness/findNode';
import { Newcomer } from '../harness/followers/Newcomer';
import { playGame } from '../harness/playGame';
import { town } from '../harness/town';

const game = playGame();
const ACTIVITIES = 'prefab_toparound/left_top/btn_list/btn_activitylist';

async function enterAsReviewer(name: string): Promise<void> {
  returnToLogin();
  await game.enter(name);
  pageHook.gm('edition review');
  await game.advance(0.5);
  returnToLogin();
  await game.enter(name);
}

it('leads a reviewer through the tutorial, in which stand-ins play', { timeout: 180_000 }, async () => {
  await enterAsReviewer('ann');
  const cast = ['nubrik', 'sevtan', 'folmet', 'pirwalt'];
  const skins = new Set([town().user.data.skin]);
  await new Newcomer(game, '晨光').follow(() => {
    for (const figure of cast.flatMap(key => town().getNpc(key) ?? [])) skins.add(figure.data.skin);
    return mainGuide.guideEnd();
  });
  expect(skins).toEqual(new Set(['user', ...cast].map(key => `bs${key}`)));
});

it('sells him the month card among the diamonds, and lists activities only once the review is over', async () => {
  await enterAsReviewer('veteran');
  popMgr.Instance.disable();
  pageHook.closeAll();
  const pay = await game.open('prefab_pay', GameModule.Pay);
  expect(
    pay
      .find('mid_bot/sprite_bg/tabGroup')!
      .children.filter(tab => tab.active)
      .map(tab => tab.name),
  ).toEqual(['btn_weekcard']);
  (await game.waitFor('prefab_pay/mid_bot/sprite_bg/content/prefab_chongzhi/pay')).get(ScrollView)!.scrollToBottom();
  await game.tapText('prefab_pay', '至尊月卡');
  await game.tapText('prefab_commonList_buyWindow', '¥68');
  await game.tapText('prefab_tip_window', '现金支付');
  await game.waitFor(() => hasMonthCard(game.veteran, MonthCard.luxury));
  pageHook.closeAll();

  await game.advance(1);
  expect(findNode(ACTIVITIES)!.active).toBe(false);
  pageHook.gm('edition full');
  await game.waitFor(ACTIVITIES);
});
