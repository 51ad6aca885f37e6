import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { HeadRecord } from '../../model/records/LookRecords';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { Factory } from '../../widgets/cards/Factory';
import type { TeamView } from './TeamView';

const SCALE = { current: 0.8, cell: 0.7 };

/** The choice of the club's badge. The profile passes itself. */
export class HeadChange extends WindowDialog {
  declare args: [profile?: TeamView];

  private heads!: RecordList<HeadRecord>;
  private selectId = 0;

  protected onOpen(): void {
    const { badage, badageStar } = User.Instance;
    this.heads = new RecordList(this, 'window/tbview', ['prefab_head_node', GameModule.Common], (cell, head) =>
      this.updateNode(cell, head),
    );
    this.showHead({ pic: badage, star: badageStar });
    this.onClickNode('window/btn_change', this.changeHead);
    Network.Instance.send(
      Actions.getHeadInfo,
      this.whileOpen(({ data }) => {
        const owned = data.headPicList.filter(({ have }) => have);
        this.showEffect(owned.find(({ pic }) => pic === badage));
        this.heads.show(owned);
      }),
    );
  }

  private showHead(badge: { pic: string; star: number }): void {
    Factory.Instance.createBadgeNode(badge, this.getNode('window/current')!, SCALE.current);
  }

  private showEffect(head?: HeadRecord): void {
    const effect = head?.effectIntro;
    this.setRichText('window/rich_effect', effect ? getText('text00014', effect) : getText('text01054'));
  }

  private updateNode(cell: Node, head: HeadRecord): void {
    cell.name = String(head.id);
    Factory.Instance.createBadgeNode(head, cell.find('head')!, SCALE.cell);
    this.setShown(cell.find('redTip'), head.clickFlag === 0);
    this.setShown(cell.find('select'), head.id === this.selectId);
    this.onClickNode(cell, () => this.clickHead(head));
  }

  private clickHead(head: HeadRecord): void {
    this.selectId = head.id;
    head.clickFlag = 1;
    this.showEffect(head);
    this.heads.show(this.heads.records);
    Network.Instance.send(Actions.moveHeadTip, () => {}, head.id);
  }

  private changeHead(): void {
    const profile = this.args[0];
    const changed = ({ data }: { data: { headPic: string; star: number } }) => {
      Object.assign(User.Instance, { badage: data.headPic, badageStar: data.star });
      toast('text01055');
      if (!this.markClose) this.handleClose();
      if (profile && !profile.markClose) profile.setHead();
    };
    Network.Instance.send(Actions.setHead, changed, this.selectId, 0, 0);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'team:prefab_headChange': HeadChange['args'];
  }
}
registerComponent('HeadChange', HeadChange);
