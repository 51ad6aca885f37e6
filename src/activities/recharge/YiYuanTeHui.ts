import { showGranted } from '../../common/claim/claim';
import { fillSlots } from '../../common/claim/fillSlots';
import { catchUnmeantTap } from '../../common/screen/secondTap';
import { askThen } from '../../common/tips/askThen';
import { SdkConfig } from '../../core/config/SdkConfig';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { ArgsOf } from '../../core/view/Views';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import type { PayConfirmation } from '../../model/records/money/PayInfo';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { ColorAuto } from '../../names/ColorAuto';
import { DropTypes } from '../../names/DropTypes';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { popType } from '../../names/screens/popups';
import { Pay } from '../../platform/pay/Pay';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { queueFirstCharge } from './firstChargeTiers';
import type { YiYuanInfo } from './records';

/** One cheap pack for those who have made their first recharge. */
export class YiYuanTeHui extends ActivityWindow<YiYuanInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.YiYuanTeHui, opening: 'dialogFirst' };

  protected onOpen(): void {
    // It often opens by itself, with a price under a finger that is still tapping.
    catchUnmeantTap();
    this.onClickNode('window/btnBuy', this.buyOffer);
  }

  protected draw({ packList: [pack], totalLeagueBattleTimes: matches }: YiYuanInfo): void {
    if (!pack) return;
    const { num, productId } = pack.payInfo;
    const price = SdkConfig.isCN
      ? getText('text00296', num.toFixed(2))
      : Pay.Instance.getSdkInfoByProductId(productId)?.price;
    if (price) this.setLabel('window/btnBuy/txt', price);
    this.setRichText('window/txtNum', getText('text00333', ColorAuto[matches > 0 ? 'Green' : 'Red'], matches));
    fillSlots(this.getNode('window/rewards'), pack.reward);
  }

  private buyOffer(): void {
    const pack = this.info?.packList[0];
    if (!pack) return;
    const paid = ({ reward }: PayConfirmation) => {
      showPurchase(reward?.reward ?? []);
      this.handleClose();
    };
    const toFirstCharge = () => {
      this.handleClose();
      queueFirstCharge();
    };
    if (this.info?.buyFirstPack) Pay.Instance.pay(pack.payInfo, paid);
    else askThen(getText('text01229'), toFirstCharge);
  }
}

const isCollectible = (reward: RewardRecord): reward is ArgsOf<'cangpin', 'prefab_dropCollect'>[0] =>
  reward.dropType === DropTypes.collection;

/** A collectible is shown by itself before the rest. */
function showPurchase(rewards: RewardRecord[]): void {
  const onClosed = () =>
    User.Instance.isFuncOpen(FuncId.Collect) && triggerGuide(Events.Event_Guide_Trigger_OpenFunc, FuncId.Collect);
  const showAll = () => showGranted(rewards, { queue: popType.dropCommnReward, onClosed });
  const [first] = rewards;
  if (first && isCollectible(first))
    void gcore.uiMgr.openUI('prefab_dropCollect', GameModule.CangPin, null, first, showAll);
  else showAll();
}

registerComponent('YiYuanTeHui', YiYuanTeHui);
