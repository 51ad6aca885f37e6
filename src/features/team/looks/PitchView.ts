import { gcore } from '../../../core/gcore';
import type { BaseView } from '../../../core/view/BaseView';
import type { Node } from '../../../engine/scene/Node';
import type { ShelfRecord } from '../../../model/records/LookRecords';
import { User } from '../../../model/User';
import { Actions } from '../../../net/Network';
import { setPicture } from './marks';
import { Shelf } from './Shelf';

const USUAL_PITCH = 'field_1';

/** The pitches on which the player's matches can be shown. */
export class PitchView extends Shelf {
  constructor(view: BaseView) {
    super(view, {
      page: 'pitch',
      cell: 'prefab_teamPitch_item',
      fetch: Actions.teamfield_getInfo,
      mark: Actions.teamfield_mark,
      save: Actions.teamfield_save,
      savedText: 'text01056',
    });
  }

  protected showPictures(cell: Node, { pic }: ShelfRecord): void {
    setPicture(this.view, cell.find('bg'), `teamfield/sprite_${pic || USUAL_PITCH}`);
  }

  protected override clickCard(record: ShelfRecord): void {
    if (record.unlock) super.clickCard(record);
    else if (record.intro) gcore.uiMgr.toast(record.intro);
  }

  protected override onSaved({ pic }: ShelfRecord): void {
    User.Instance.battleBg = pic;
  }
}
