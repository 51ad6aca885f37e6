import { getText } from '../../core/text/LanguageMgr';
import { setText } from '../../core/view/widgets';
import { onClick } from '../../engine/input/clicks';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { AdvertInfo } from '../../model/records/money/AdvertInfo';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { AdType } from '../../names/hosts/AdType';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../sdk/SdkManager';
import { type OnAdvertDone, offerAdvert } from './advertFlow';

type ClickCheck = (proceed: () => void) => void;

const LABELS: Partial<Record<AdType, string>> = {
  [AdType.Draw]: 'text01772',
  [AdType.Equip_shop_huang]: 'text01773',
  [AdType.Shop_refresh]: 'text01774',
  [AdType.Power_army_num]: 'text01775',
  [AdType.League_num]: 'text01776',
  [AdType.Week_power_num]: 'text01776',
  [AdType.Chest_num]: 'text01777',
};

const arePossible = () => User.Instance.isFuncOpen(FuncId.Advert) && SdkManager.Instance.canShowAdvertisement();

/** An advert's button, which shows only while there is one to watch. */
export class AdvertCompt extends Component {
  /** These three are set by prefabs. */
  adType = AdType.Draw;
  btn_ad?: Node = undefined;
  label_intro?: Node = undefined;
  /** The stage that the advert is for, or 0. */
  armyId = 0;
  data?: AdvertInfo;
  private callback?: OnAdvertDone | null;
  private isTempHide = false;

  /**
   * Arms the button; `onDone` runs after each advert.
   * @param clickCheck may ask the player something first
   */
  checkAdShow(armyId: number, onDone?: OnAdvertDone | null, clickCheck?: ClickCheck | null): void {
    if (!arePossible()) return this.setShown(false);
    this.armyId = armyId;
    this.callback = onDone;
    onClick(this.btn_ad ?? this.node, () => this.data && (clickCheck ? clickCheck(this.offer) : this.offer()));
    this.resumeShowAdNode();
    User.Instance.removeAdvertTip(this.adType);
  }

  /** Hidden until `resumeShowAdNode` or `checkAdShow`. */
  hideTempAdNode(): void {
    this.isTempHide = true;
    this.setShown(false);
  }

  resumeShowAdNode(): void {
    if (!arePossible()) return this.setShown(false);
    this.isTempHide = false;
    Network.Instance.send(Actions.advert_getInfo, ({ data }) => this.show(data), this.adType, this.armyId);
  }

  setAdType(adType: AdType): void {
    this.adType = adType;
  }

  private readonly offer = (): void => {
    if (this.data) offerAdvert({ adType: this.adType, id: this.armyId, onDone: this.callback }, this.data);
  };

  private show(info: AdvertInfo): void {
    if (!this.isValid) return;
    this.data = info;
    this.setShown(info.openAdvert && info.canViewAdvert && !this.isTempHide);
    const key = LABELS[this.adType];
    if (key && this.label_intro) setText(this.label_intro, getText(key));
  }

  private setShown(isShown: boolean): void {
    this.node.active = !!isShown;
  }
}

/** The advert's button somewhere below a node, if it has one. */
export const advertBelow = (node: Node): AdvertCompt | undefined => node.getAllBelow(AdvertCompt)[0];

registerComponent('AdvertCompt', AdvertCompt);
