import { fillSlots, fillStateCard } from '../../common/claim/fillSlots';
import { isSoldOut } from '../../common/shop/offer';
import { showMoneyPrice } from '../../common/shop/prices';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { TaskState } from '../../names/TaskState';
import type { GiftOption, OptionPack } from './records';

/** Where the panel of choices stands for each half. */
const PANEL_Y = { buy: 103, send: -103 };

/** One half of the new year's window, with the gift that is chosen for it. Both halves share one panel. */
export class OptionHalf {
  private pack!: OptionPack;
  private index?: number;
  /** What is marked on the panel, and not yet confirmed. */
  private mark?: number;

  constructor(
    private readonly view: BaseView,
    private readonly name: 'buy' | 'send',
  ) {}

  get chosen(): GiftOption | undefined {
    return this.index === undefined ? undefined : this.pack.optionPack[this.index];
  }

  show(pack: OptionPack): void {
    const half = this.view.getNode(`window/${this.name}`)!;
    const last = pack.optionPack.findIndex(({ optionId }) => optionId === pack.lastBuyOptionId);
    this.pack = pack;
    if (last >= 0) this.index ??= last;
    const { chosen } = this;
    const [first] = pack.optionPack;
    const canChoose = !isSoldOut(pack);
    const card = half.find('rewards/reward1/item')!;
    fillSlots(half.find('rewards'), [...((chosen ?? first)?.reward.slice(0, 1) ?? []), ...pack.reward]);
    for (const part of ['sprite_card', 'label_num']) card.find(part)!.opacity = canChoose && !chosen ? 0 : 255;
    setShown(half.find('sprite_add'), canChoose && !chosen);
    setShown(half.find('sprite_change'), canChoose && !!chosen);
    setLabel(half.find('txtName'), chosen ? `${chosen.reward[0]?.name}  ${chosen.buffIntro}` : getText('text00339'));
    showMoneyPrice(half.find(`btn_${this.name}/label_btn`), pack.cost, first?.payInfo);
    if (canChoose) this.view.onClickNode(card, () => this.openPanel());
  }

  private get panel(): Node {
    return this.view.getNode('window/choose')!;
  }

  private openPanel(): void {
    const { panel, view } = this;
    this.mark = this.index ?? this.mark;
    panel.active = true;
    panel.y = PANEL_Y[this.name];
    view.onClickNode(panel.find('btn_close'), () => setShown(panel, false));
    view.onClickNode(panel.find('btn_choose'), () => this.confirm());
    this.showOptions();
  }

  private showOptions(): void {
    for (const [index, slot] of this.panel.find('rewards')!.children.entries()) {
      const option = this.pack.optionPack[index];
      const card = slot.find('reward')!;
      const isOwned = this.name === 'buy' && !!option?.hasAvatar;
      fillStateCard(card, option?.reward[0], isOwned ? TaskState.claimed : TaskState.running);
      for (const part of ['light', 'tick']) setShown(card.find(part), !isOwned && index === this.mark);
      setRichText(slot.find('rich_effect'), option ? getText('gift.effect', option.buffIntro) : '');
      this.view.onClickNode(card, () => (isOwned ? toast('text00336') : this.setMark(index)));
    }
  }

  private setMark(index: number): void {
    this.mark = index;
    this.showOptions();
  }

  private confirm(): void {
    if (this.mark === undefined) return toast('text00339');
    this.index = this.mark;
    this.panel.active = false;
    this.show(this.pack);
  }
}
