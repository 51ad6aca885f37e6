import { currencyPicture } from '../../../common/shop/prices';
import { AnimUtil } from '../../../common/ui/AnimUtil';
import { core } from '../../../core/core';
import { DateUtil } from '../../../core/util/DateUtil';
import { setLabel, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { IdleOutput } from '../../../names/town';
import { Actions, Network } from '../../../net/Network';
import type { Replies } from '../../../net/Replies';
import { CityLayer } from '../../city/CityConst';
import type { CityView } from '../../city/CityView';
import { barSteps, flyToUser } from '../rewardFlight';
import type { IncomeSettings } from './incomeBars';

const FULL = -1;
/** Seconds between questions while the server has not said how long a production takes, and at least. */
const USUAL_INTERVAL = 10;
const SHORTEST_INTERVAL = 1;

/** An amount that waits to be collected. While it is counted down, it is the player's already. */
interface Store {
  num: number;
  pic: string;
  isLeaving?: boolean;
}

/** Shows what a structure has made, asks anew with every production, and pays it out. */
export class IncomeBar {
  ui?: Node;
  private readonly income: Store = { num: 0, pic: '' };
  private readonly pot: Store = { num: 0, pic: '' };
  private isFull = false;
  private expInterval = USUAL_INTERVAL;
  private hasAnswer = false;
  private isHidden = false;

  constructor(
    private readonly town: CityView,
    private readonly settings: IncomeSettings,
  ) {
    const { name, position, cookX } = settings;
    town.spawn(`city/ui/prefab_city_${name}_progress`, CityLayer.mid_front, position, ui => {
      this.ui = ui;
      ui.siblingIndex = 0;
      if (cookX != null) ui.find('cook')!.x = cookX;
      for (const event of [Events.Event_FreshCookInfo, Events.Event_Reconnect])
        core.message.on(event, () => this.refresh(), town);
      this.refresh();
    });
  }

  getExp(): void {
    this.collect(this.income, this.settings.output, this.settings.expPosition);
  }

  getCook(): void {
    if (this.settings.cookPosition) this.collect(this.pot, IdleOutput.cookingPot, this.settings.cookPosition);
  }

  hide(): void {
    this.isHidden = true;
    this.update();
  }

  open(): void {
    this.isHidden = false;
    this.update();
  }

  refresh(): void {
    Network.Instance.sendWithoutModal(
      Actions.GetHangupInfo,
      this.town.whileThere(({ data }) => this.take(data)),
    );
  }

  /** Begins with the first answer. The next filling does not wait for the next answer, which may never come. */
  private fill(seconds: number): void {
    const sprite = this.ui!.find('slider/progress')!.get(Sprite)!;
    AnimUtil.setSlider(this.town.tweenContainer, sprite, seconds, 0, () => {
      this.refresh();
      this.fill(this.expInterval);
    });
  }

  private take({ handupInfo, cookingInfo }: Replies['player@getHandupInfo']): void {
    const expData = handupInfo.filter(({ output }) => output === this.settings.output);
    const [first] = expData;
    const [cooked] = cookingInfo?.reward ?? [];
    if (first) {
      const { num, pic } = first.reward[0];
      this.expInterval = Math.max(SHORTEST_INTERVAL, first.onceTime / DateUtil.SEC_MS);
      this.stock(this.income, 'exp', num * expData.reduce((sum, { canReceiveNum }) => sum + canReceiveNum, 0), pic);
    }
    if (cooked && this.settings.cookPosition) this.stock(this.pot, 'cook', cooked.num, cooked.pic);
    this.isFull = first?.nextGetTime === FULL;
    if (!this.hasAnswer) this.fill(this.settings.firstFill ?? this.expInterval);
    this.hasAnswer = true;
    this.update();
  }

  private stock(store: Store, badge: string, num: number, pic: string): void {
    const icon = this.ui!.find(`${badge}/icon`);
    if (pic !== store.pic) this.town.setSpriteFrame(icon, currencyPicture(pic), GameModule.Common);
    Object.assign(store, { num, pic });
  }

  private collect(store: Store, output: IdleOutput, from: PointData): void {
    if (store.num <= 0 || store.isLeaving) return;
    const collected = this.town.whileThere(({ data }: { data: Replies['player@getHandupReward'] }) => {
      const { num, pic } = data.reward?.[0] ?? store;
      if (store === this.income) this.isFull = false;
      store.isLeaving = num > 0;
      flyToUser(this.town, from, pic, barSteps(num), left => {
        Object.assign(store, { num: left, isLeaving: left > 0 });
        this.update();
      });
    });
    Network.Instance.send(Actions.GetHangupReward, collected, output);
  }

  private update(): void {
    const { ui, income, pot } = this;
    if (!ui) return;
    ui.active = this.hasAnswer && !this.isHidden;
    setShown(ui.find('exp'), income.num > 0);
    setShown(ui.find('exp/maxNum'), this.isFull);
    setLabel(ui.find('exp/label_number'), this.settings.textOf(income.num));
    setShown(ui.find('cook'), pot.num > 0);
  }
}
