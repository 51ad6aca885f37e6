import { toast } from '../../common/tips/toast';
import { AnimUtil } from '../../common/ui/AnimUtil';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { DateUtil } from '../../core/util/DateUtil';
import { NumberUtil } from '../../core/util/NumberUtil';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { ColorAuto } from '../../names/ColorAuto';
import { Events } from '../../names/Events';
import { BrazilStructure, BrazilTask, StructureState, StructureType } from '../../names/town';
import { Actions, Network } from '../../net/Network';
import { CityLayer } from '../city/CityConst';
import { flyCost, showConstruction } from '../street/construction';
import { isTaskDone } from '../street/taskProgress';
import type { BaseBuildingStructure } from './BaseBuildingStructure';
import { outlineWidth } from './rewardFlight';

const TOP_LEVEL = 3;
/** By then a sign that has come up under the user's feet has felt him. */
const FIRST_CONTACT_SECONDS = 0.2;

/** What its sign offers: the next level for its price, or a building that the story pays for. */
type Offer = 'none' | 'priced' | 'freeStall' | 'beachOffice';

/** The building site of one structure: the sign with the price, the payment, dust and a bar. One work runs at a time. */
export class Construction {
  private readonly lvUP: Node;
  private readonly slider: Node;
  private isAtWork = false;
  /** Ends the work that shows. */
  finish?: () => void;
  /** It has only just come up, maybe under the user's feet: he has not asked for what it sells. */
  private isSignNew = false;

  constructor(private readonly structure: BaseBuildingStructure) {
    this.lvUP = structure.ui.find('lvUp')!;
    this.slider = structure.ui.find('slider')!;
    this.slider.active = false;
    this.slider.setParent(structure.town.layer(CityLayer.mid_front), { keepWorld: true });
  }

  showSign(): void {
    const { offer, lvUP } = this;
    const [cost] = this.structure.info.cost ?? [];
    if (!lvUP.active) {
      this.isSignNew = true;
      this.structure.town.delay(() => {
        this.isSignNew = false;
      }, FIRST_CONTACT_SECONDS);
    }
    lvUP.active = offer !== 'none';
    setShown(lvUP.find('bg'), offer === 'priced');
    if (offer !== 'priced') return;
    const color = cost.currNum >= cost.num ? ColorAuto.White : ColorAuto.Red;
    const price = getText('text00806', color, outlineWidth(), cost.pic, NumberUtil.formatNumber2(cost.num));
    setRichText(lvUP.find('bg/costTxt'), price);
    // Whoever steps on it buys, and must have read what.
    setLabel(lvUP.find('bg/offer/lvTxt'), getText('text00010', this.structure.info.level + 1));
  }

  /** Takes up a construction that the server says is under way. */
  resume(): void {
    const { state, cd, time } = this.structure.info;
    if (state !== StructureState.underConstruction || this.isAtWork) return;
    const seconds = Math.max(1, Math.ceil(cd / DateUtil.SEC_MS));
    this.work(seconds, seconds, Math.max(0, 1 - seconds / time));
  }

  upgrade(): void {
    const { type, info, town } = this.structure;
    const [cost] = info.cost ?? [];
    const order = (icon?: string) =>
      Network.Instance.send(
        Actions.StructureUpGrade,
        town.whileThere(() => this.pay(info.time, icon)),
        type,
      );
    switch (this.offer) {
      case 'freeStall':
        return order('icon_brick');
      case 'beachOffice':
        return this.buildForTask();
      case 'priced':
        if (this.isSignNew) return;
        return cost.currNum < cost.num ? toast('text00807', cost.name) : order();
    }
  }

  private get offer(): Offer {
    const { type, info, configInfo, isRevealed } = this.structure;
    const task = User.Instance.getMainTaskId();
    const revealingTask = configInfo.showBuildingTask ?? 0;
    if (this.isAtWork) return 'none';
    if (type === BrazilStructure.video && info.level === 0 && task < revealingTask) return 'none';
    if (type === BrazilStructure.barbecue && info.level === 0 && info.state !== StructureState.underConstruction)
      return isTaskDone(BrazilTask.chinatown) ? 'freeStall' : 'none';
    if (type === StructureType.ticket && info.level === TOP_LEVEL && task === revealingTask && !isRevealed)
      return 'beachOffice';
    return info.cost?.length && info.state === StructureState.upgradable ? 'priced' : 'none';
  }

  private pay(seconds: number, icon?: string): void {
    const { town, configInfo, view } = this.structure;
    const paid = () => {
      view?.handleUpGrade?.();
      this.begin(seconds);
    };
    this.isAtWork = true;
    flyCost(town, configInfo.costResPos, paid, icon);
  }

  private buildForTask(): void {
    const { town, configInfo, info } = this.structure;
    const begin = town.whileThere(() => this.begin(info.time));
    const report = () => {
      this.isAtWork = false;
      User.Instance.downTask('build_beach_ticket', '1', begin);
    };
    this.isAtWork = true;
    flyCost(town, configInfo.costResPos, report, 'icon_brick');
  }

  private begin(seconds: number): void {
    this.work(seconds, Math.max(0, seconds - 1), 0);
  }

  private work(seconds: number, barSeconds: number, barFrom: number): void {
    const { town, configInfo, view, tweenContainer } = this.structure;
    const { slider } = this;
    this.isAtWork = true;
    this.lvUP.active = false;
    slider.active = true;
    AnimUtil.setSlider(tweenContainer, slider.find('progress')!.get(Sprite)!, barSeconds, barFrom, () =>
      setShown(slider, false),
    );
    const onEnd = () => {
      this.isAtWork = false;
      this.finish = undefined;
      tweenContainer.stopAllTween();
      slider.active = false;
      core.message.dispatchEvent(Events.Event_FreshStructureInfo);
      view?.resumeNormal?.();
      core.message.dispatchEvent(Events.Event_CheckStreetUserPos);
    };
    showConstruction(town, configInfo.structureAnimPos, seconds, onEnd, end => {
      this.finish = end;
    });
  }
}
