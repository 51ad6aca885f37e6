import { RecordList } from '../../../common/screen/RecordList';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import type { Emblem } from '../records';
import { emblemPath, type UnionInfoView } from './UnionInfoView';

/** Chooses another emblem for the association. */
export class UnionHeadChange extends WindowDialog {
  declare args: [info: UnionInfoView, pic: string];
  protected override readonly settings = { closers: ['mask', 'bg/btn_close'] };
  private emblems!: RecordList<Emblem>;
  private chosenId = 0;

  protected onOpen(): void {
    const [info, pic] = this.args;
    const cooldown = info.record.changePicCd ?? -1;
    this.emblems = new RecordList(this, 'bg/ItemList', 'prefab_head_node', (cell, emblem) => this.fill(cell, emblem));
    this.setSpriteNode('bg/head/sprite_head', emblemPath(pic), GameModule.Common);
    this.setShown('bg/richtext_cd', cooldown >= 0);
    this.countDown('bg/richtext_cd', cooldown, left => getText('text00213', Tool.ms2DHM2(left)));
    this.onClickNode('bg/btnChange', this.change);
    Network.Instance.send(
      Actions.UnionGetPicInfo,
      this.whileOpen(({ data }) => this.choose(data.list, data.list[0])),
    );
  }

  private choose(list: readonly Emblem[], emblem?: Emblem): void {
    this.chosenId = emblem?.id ?? 0;
    if (emblem) emblem.clickFlag = 1;
    this.emblems.show(list);
  }

  private fill(cell: Node, emblem: Emblem): void {
    cell.name = String(emblem.id);
    this.setSpriteNode(cell.find('btnNode/sprite_head'), emblemPath(emblem.pic), GameModule.Common, false);
    this.setShown(cell.find('btnNode/tip'), emblem.clickFlag === 0);
    this.setShown(cell.find('btnNode/selected'), emblem.id === this.chosenId);
    this.onClickNode(cell.find('btnNode'), () => this.choose(this.emblems.records, emblem));
  }

  private change(): void {
    const [info] = this.args;
    const done = () => {
      this.handleClose();
      toast('text01055');
    };
    Network.Instance.send(Actions.UnionSetPic, () => info.refresh(done), this.chosenId);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'union-ui:prefab_unionHeadChange': UnionHeadChange['args'];
  }
}
registerComponent('UnionHeadChange', UnionHeadChange);
