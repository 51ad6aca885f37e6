import type { BaseView } from '../../core/view/BaseView';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { WonPool } from './records';

const NOTE = 'introDetail';

/** Shows the `notePopup` of a window; a tap anywhere hides it. */
export function openTipDetail(view: BaseView, text: string, title: string): void {
  view.setLabel(`${NOTE}/txtTittle`, title);
  view.setLabel(`${NOTE}/txtIntro`, text);
  view.setShown(NOTE, true);
  view.onClickNode(`${NOTE}/sprite_btn`, () => view.setShown(NOTE, false));
}

/** Names a pool on a `poolLabel`, whose tap tells of it. */
export function showPool(
  view: BaseView,
  path: string,
  { cardShopName = '', cardShopIntro = '' }: Partial<WonPool>,
): void {
  view.setLabel(`${path}/txt`, cardShopName);
  view.onClickNode(path, () => openTipDetail(view, cardShopIntro, cardShopName));
}

export const rewardText = (reward: RewardRecord | undefined): string =>
  reward ? `<b><img src='sprite_${reward.pic}'/>x${reward.num}</b>` : '';
