import { fillSlot } from '../../common/claim/fillSlots';
import { commonCells, RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../engine/scene/registry';
import { Slider } from '../../engine/widgets/Slider';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import { TRACKS, TrackState } from '../../names/activities/activity';
import { ColorAuto } from '../../names/ColorAuto';
import { Actions, Network } from '../../net/Network';
import { levelsOf } from '../frame/pass';
import type { DLSpass } from './DLSpass';
import type { SummerPassDetail } from './records';

/** A product of a share and a count that misses a whole number by no more than this is that number. */
const ROUNDING = 1e-6;

/** What so many further levels bring on the open tracks, like items summed. */
function previewOf(info: SummerPassDetail, count: number): ItemRecord[] {
  const sums = new Map<string, ItemRecord>();
  for (const level of levelsOf(info).slice(info.lv, info.lv + count))
    for (const track of TRACKS) {
      const reward: ItemRecord | undefined = level[`${track}Reward`]?.[0];
      if (!reward || level[`${track}Lock`] !== TrackState.ahead) continue;
      const key = `${reward.dropType} ${reward.id}`;
      sums.set(key, { ...reward, num: (reward.num ?? 0) + (sums.get(key)?.num ?? 0) });
    }
  return [...sums.values()];
}

/** Buys levels of the summer's pass. */
export class DLSBuyLv extends WindowDialog {
  declare args: [pass: DLSpass, info: SummerPassDetail];

  private count = 1;
  private preview!: RecordList<ItemRecord>;
  private slider!: Slider;

  protected onOpen(): void {
    this.preview = new RecordList(this, 'window/tableview', commonCells.card, (card, reward) => fillSlot(card, reward));
    this.slider = this.findComponent('window/slider/Slider', Slider)!;
    this.slider.events.on('slide', share => this.choose(Math.ceil(this.most * share - ROUNDING)));
    this.onClickNode('window/slider/btn_add', () => this.choose(this.count + 1));
    this.onClickNode('window/slider/btn_minus', () => this.choose(this.count - 1));
    this.onClickNode('window/btn', this.buyLevels);
    this.choose(1);
  }

  private get most(): number {
    const [, { maxLv, lv }] = this.args;
    return Math.max(1, maxLv - lv);
  }

  private get bill(): { total: number; canPay: boolean } {
    const { num = 0, currNum = 0 } = this.args[1].resourceCost[0] ?? {};
    return { total: num * this.count, canPay: num * this.count <= currNum };
  }

  private choose(count: number): void {
    const [, info] = this.args;
    this.count = Math.max(1, Math.min(count, this.most));
    const { total, canPay } = this.bill;
    this.setShown('window/slider/btn_add', this.count < this.most);
    this.setShown('window/slider/btn_minus', this.count > 1);
    this.setRichText('window/rich_toptxt', getText('text01879', info.lv + this.count));
    this.setLabel('window/label_buyNum', getText('text01880', this.count));
    this.setRichText('window/txt_tip', getText('text01881', canPay ? ColorAuto.black : 'd12727', total));
    this.slider.progress = this.count / this.most;
    this.findComponent('window/slider/bar/sprite_slide', Sprite)!.fillRange = this.slider.progress;
    this.preview.show(previewOf(info, this.count));
  }

  private buyLevels(): void {
    const [pass] = this.args;
    const bought = () => pass.refreshThen(() => this.handleClose());
    if (this.bill.canPay) Network.Instance.send(Actions.ActivityBuy, bought, ActivityId.DLS_Pass, this.count);
    else toast('text00248');
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-dls:dls_pass/prefab_buyLvDetail': DLSBuyLv['args'];
  }
}
registerComponent('DLSBuyLv', DLSBuyLv);
