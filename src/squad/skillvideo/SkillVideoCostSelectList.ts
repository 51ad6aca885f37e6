import type { Material } from '../../common/growth/MaterialChoice';
import { MaterialPicker } from '../../common/growth/MaterialPicker';
import { getText } from '../../core/text/LanguageMgr';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { CardState } from '../../names/squad/member';
import { CardFactory } from '../../widgets/cards/CardFactory';
import type { SkillVideoActiveView } from './SkillVideoActiveView';
import type { VideoMaterial } from './SkillVideoCostSelectModel';

/** Chooses the cards and items for one cost slot of a video. Only its confirm button keeps them. */
export class SkillVideoCostSelectList extends MaterialPicker<VideoMaterial> {
  declare args: [view: SkillVideoActiveView, gridIndex: number];

  override handleClose(): void {
    const [{ costModel }, gridIndex] = this.args;
    costModel.removeTargetGridSelected(gridIndex);
    super.handleClose();
  }

  protected onOpen(): void {
    const [view, gridIndex] = this.args;
    this.offer(view.costModel, gridIndex, 'prefab_skillvideoCostItem');
    this.offerRecruiting(() => view.closeWithList());
    view.costModel.getShowMemberList(this.whileOpen(() => this.showEntries()));
  }

  protected override onLeave(): void {
    this.args[0].updateUpStarBtn();
  }

  protected override fillCell(cell: Node, entry: Material<VideoMaterial>): void {
    const [card, item] = [cell.find('prefab_commonRoleCard')!, cell.find('rewardItem')!];
    const { info, state } = entry;
    item.active = 'dropType' in info;
    card.active = !item.active;
    if (!('dropType' in info)) return super.fillCell(card, entry);
    CardFactory.Instance.setCard(item.find('card')!, info, null, false, false);
    this.setLabel(item.find('txt_name'), info.name);
    this.setLabel(item.find('txt_num'), getText('text00531', info.currNum));
    for (const mark of ['mask', 'select']) this.setShown(item.find(mark), state !== CardState.empty);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'skillvideo:prefab_svCostSelectList': SkillVideoCostSelectList['args'];
  }
}
registerComponent('SkillVideoCostSelectList', SkillVideoCostSelectList);
