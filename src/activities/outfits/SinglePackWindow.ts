import { fillSlots } from '../../common/claim/fillSlots';
import { payForRewards } from '../../common/shop/buyPack';
import { showMoneyPrice, showPriceText } from '../../common/shop/prices';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { popType } from '../../names/screens/popups';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { durationOnHeader } from '../frame/timeLine';
import { alternate } from './figures';
import type { SinglePackInfo } from './records';

/** How one offer of a single pack differs from the others. */
export interface SinglePackSettings extends ActivitySettings {
  /** The place of its pack in the list. */
  pack: number;
  boughtText: string;
  /** What the figure plays in turn. */
  clips: [string, string];
}

/** What all have in common. */
export const SINGLE_PACK = {
  opening: 'dialogFirst',
  time: durationOnHeader(),
  pack: 0,
} satisfies Partial<SinglePackSettings>;

/** Sells one pack, and shows on a figure the look that it gives. */
export abstract class SinglePackWindow extends ActivityWindow<SinglePackInfo> {
  protected abstract override readonly settings: SinglePackSettings;

  protected onOpen(): void {
    const figure = this.findComponent('window/stage/syr', Skeleton)!;
    this.dress(figure);
    alternate(figure, ...this.settings.clips);
    fillSlots(this.getNode('window/rewards'), []);
  }

  protected draw({ packList }: SinglePackInfo): void {
    const pack = packList[this.settings.pack];
    if (!pack) return;
    const isBought = pack.state === 1;
    const button = this.getNode('window/btnGet')!;
    fillSlots(this.getNode('window/rewards'), pack.reward, isBought);
    setPressable(button, !isBought);
    if (isBought) showPriceText(button.find('txt'), getText(this.settings.boughtText));
    else showMoneyPrice(button.find('txt'), pack.payNum, pack.payInfo);
    const after = this.settings.claimOrder === 'popupFirst' ? { onClosed: this.refresh } : { refetch: this.refresh };
    this.onClickNode(button, () => payForRewards(pack.payInfo, { queue: popType.payReward, ...after }));
  }

  protected abstract dress(figure: Skeleton): void;
}
