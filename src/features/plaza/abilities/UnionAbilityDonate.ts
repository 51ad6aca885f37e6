import { setLabel, setShown } from '../../../core/view/widgets';
import { User } from '../../../model/User';
import { FuncId } from '../../../names/FuncId';
import { Actions, Network } from '../../../net/Network';
import { Ability } from '../field/Ability';
import type { Membership } from '../records';
import type { UnionField } from '../street/UnionField';

/** Seconds between two donations; a hair less, as three logic steps add up to less than a tenth. */
const INTERVAL = 0.099;
/** So many donations are reported together. */
const BATCH = 10;
/** Where the gold flies to, from the booth's node. */
const SLOT = { x: -210, y: 50 };

/** The booth at which one donates gold for as long as one stands there. */
export class UnionAbilityDonate extends Ability<UnionField> {
  private state: 'ready' | 'donating' | 'finished' = 'finished';
  private time = 0;
  /** Donations that have not been reported yet. */
  private donatingTimes = 0;

  override init(): void {
    const isOpen = User.Instance.isFuncOpen(FuncId.UnionDonate);
    const { donateGoldPerTimes, donateReward } = this.myInfo;
    if (isOpen && !this.isFull) this.state = 'ready';
    setShown(this.node.find('sprite_close'), !isOpen);
    setShown(this.node.find('tip'), this.state === 'ready');
    setLabel(this.node.find('tip/label_money'), donateGoldPerTimes);
    setLabel(this.node.find('tip/label_point'), donateReward[0]?.num ?? 0);
  }

  override excutePreTrigger(): void {
    if (this.state !== 'finished') this.building.showRange();
  }

  override excuteLeavePreTrigger(): void {
    if (this.state !== 'finished') this.building.hideRange();
  }

  override excuteTrigger(): void {
    if (this.state === 'ready') this.state = 'donating';
  }

  override excuteLeaveTrigger(): void {
    this.stop();
  }

  override update(dt: number): void {
    if (this.state !== 'donating') return;
    this.time += dt;
    if (this.time < INTERVAL) return;
    this.time = 0;
    if (this.canDonate) this.donate();
    else this.stop();
  }

  private get myInfo(): Membership {
    return this.field.association.data.myInfo;
  }

  private get isFull(): boolean {
    return this.myInfo.donateGold >= this.myInfo.donateGoldLimit;
  }

  private get canDonate(): boolean {
    const { donateGold, donateGoldLimit, donateGoldPerTimes } = this.myInfo;
    const given = donateGoldPerTimes * this.donatingTimes;
    return given + donateGoldPerTimes <= User.Instance.gold && donateGold + given < donateGoldLimit;
  }

  private donate(): void {
    const { user } = this.field;
    const [reward] = this.myInfo.donateReward;
    if (reward) user.getReward(reward.pic, reward.num);
    user.spendRes('res_gold', { x: this.node.x + SLOT.x, y: this.node.y + SLOT.y });
    if (++this.donatingTimes === BATCH) this.report();
  }

  private stop(): void {
    if (this.state !== 'donating') return;
    this.state = 'ready';
    this.report();
  }

  private report(): void {
    const times = this.donatingTimes;
    if (times === 0) return;
    this.donatingTimes = 0;
    Network.Instance.sendWithoutModal(
      Actions.UnionDonate,
      this.field.whileThere(({ data }) => {
        this.field.association.data.myInfo = data.myInfo;
        if (this.isFull) this.finish();
      }),
      times,
    );
  }

  private finish(): void {
    this.state = 'finished';
    this.building.hideRange();
    setShown(this.node.find('tip'), false);
  }
}
