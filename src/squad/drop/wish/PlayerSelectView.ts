import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { askThen } from '../../../common/tips/askThen';
import { toast } from '../../../common/tips/toast';
import { ButtonLong } from '../../../common/ui/ButtonLong';
import { getText } from '../../../core/text/LanguageMgr';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { NORMAL_WISHES, SelectType } from '../../../names/squad/draws';
import { CardState } from '../../../names/squad/member';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { openMemberDetail } from '../../../widgets/cards/detailDialogs';
import type { WishedPlayer, WishModel } from './WishModel';

/** Chooses the super wish, which is final, or the three normal ones. */
export class PlayerSelectView extends WindowDialog {
  declare args: [model: WishModel, selectType: SelectType];
  private list!: RecordList<WishedPlayer>;
  /** Ids, in the order in which they were picked. */
  private picked: number[] = [];

  private get isSuper(): boolean {
    return this.args[1] === SelectType.super;
  }

  protected onOpen(): void {
    const [model, type] = this.args;
    const send = () => model.ChoosePlayer(this.picked, type, this.whileOpen(this.handleClose));
    this.list = new RecordList(this, 'window/list', 'prefab_playerSelectItem', (cell, one) => this.fill(cell, one));
    this.setLabel('window/label_title', getText(this.isSuper ? 'text00627' : 'text00626'));
    this.setShown('window/intro1', this.isSuper);
    this.setShown('window/intro2', !this.isSuper);
    this.onClickNode('window/btn_confirm', () => (this.isSuper ? askThen(getText('text01249'), send) : send()));
    this.pick(model.wished(type).map(({ id }) => id));
  }

  private pick(ids: number[]): void {
    const [model, type] = this.args;
    this.picked = ids;
    this.setLabel('window/intro2', getText('text00629', ids.length));
    this.list.show(model.candidates(type).flatMap(({ reward }) => reward.slice(0, 1)));
  }

  private toggle(id: number): void {
    const { picked } = this;
    if (picked.includes(id)) this.pick(picked.filter(other => other !== id));
    else if (this.isSuper) this.pick([id]);
    else if (picked.length >= NORMAL_WISHES) toast('text00628');
    else this.pick([...picked, id]);
  }

  private fill(cell: Node, player: WishedPlayer): void {
    const isPicked = this.picked.includes(player.id);
    const press = cell.get(ButtonLong)!;
    CardFactory.Instance.setCommonRoleCard(cell, player, false, true);
    CardFactory.Instance.setCardState(cell.find('stateNode')!, isPicked ? CardState.select1 : CardState.empty);
    setShown(cell.find('mask'), isPicked);
    press.onClick(() => this.toggle(player.id));
    press.onLongPress(() => openMemberDetail(player));
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'drop:activity_brazilpre/prefab_playerSelectList': PlayerSelectView['args'];
    'drop:activity_justarpre/prefab_playerSelectList': PlayerSelectView['args'];
  }
}
registerComponent('PlayerSelectView', PlayerSelectView);
