import type { BaseView } from '../../core/view/BaseView';
import { setLabel } from '../../core/view/widgets';
import { txtColor } from '../../model/const/display/txtColor';
import { GameModule } from '../../names/GameModule';
import { ATTR_KEYS } from '../../names/squad/attrs';
import { fullPortrait, qualityTag } from '../../widgets/cards/playerPictures';
import { isPosition, positionPath } from '../../widgets/cards/positions';
import type { DropRecord } from './DropRecord';

/** Portrait, tags, name and attributes of a player who joins. Attributes that the record lacks are left out. */
export function showPlayer(view: BaseView, record: DropRecord, position: number | undefined): void {
  const { pic, name = '', quality = 1, sp = 0 } = record;
  const attributes = record.attrs ?? record;
  view.setSpriteNode('sprite_member_icon', ...fullPortrait(pic));
  if (isPosition(position)) view.setSpriteNode('sprite_line', positionPath(position), GameModule.Common);
  view.setSpriteNode('sprite_tag', ...qualityTag(quality, sp));
  setLabel(view.getNode('label_name'), name, txtColor.getQualityColor(quality));
  for (const key of ATTR_KEYS) {
    view.setLabel(`attrGroup/${key}/num`, attributes[key] ?? '');
    view.setShown(`attrGroup/${key}`, attributes[key] != null);
  }
}
