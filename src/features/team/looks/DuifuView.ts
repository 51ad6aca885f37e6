import { CommonUtil } from '../../../common/ui/CommonUtil';
import type { BaseView } from '../../../core/view/BaseView';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { ShelfRecord } from '../../../model/records/LookRecords';
import { Actions } from '../../../net/Network';
import { setPicture, showIntro } from './marks';
import { Shelf } from './Shelf';

/** The club's kits, each with its home and its away shirt. */
export class DuifuView extends Shelf {
  /** Only those that the player has are listed. */
  private hasbutton = false;

  constructor(view: BaseView) {
    super(view, {
      page: 'duifu',
      cell: 'prefab_teamClothes_item',
      fetch: Actions.teamdress_getInfo,
      mark: Actions.teamdress_mark,
      save: Actions.teamdress_save,
      savedText: 'text01053',
    });
    CommonUtil.onClick(this.ui.find('btnSign'), () => {
      this.hasbutton = !this.hasbutton;
      this.updateView();
    });
  }

  protected showPictures(cell: Node, record: ShelfRecord): void {
    const [home, away = home] = record.pic.split(',');
    setPicture(this.view, cell.find('home'), `teamclothes/${home}`);
    setPicture(this.view, cell.find('away'), `teamclothes/${away}`);
    setPicture(this.view, cell.find('bg'), `bg/sprite_item_bg${record.quality}`);
    setShown(cell.find('select'), record === this.curSelectedInfo);
  }

  protected override updateView(): void {
    const { ui, curSelectedInfo: chosen } = this;
    this.list.show(this.hasbutton ? this.records.filter(({ unlock }) => unlock) : this.records);
    setShown(ui.find('btnSign/on'), this.hasbutton);
    setShown(ui.find('has'), chosen?.unlock ?? false);
    if (chosen) showIntro(this.view, ui, chosen.buffIntro, chosen.unlock ? '' : chosen.intro2);
  }
}
