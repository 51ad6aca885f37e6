import { RecordList } from '../../../common/screen/RecordList';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { EditBox } from '../../../engine/widgets/EditBox';
import { sendable } from '../../../net/frame/argumentText';
import { JoinRules } from '../JoinRules';
import { coverWhileModerated, showFlag } from '../parts';
import type { CreateInfo } from '../records';
import type { ClubEntry } from './UnionTeamCtrl';

type Flag = CreateInfo['picList'][number];

/** The form that founds a club. It keeps what was entered, but for the flag. */
export class UnionTeamCreate {
  private readonly form: Node;
  private readonly rules: JoinRules;
  private readonly flags: RecordList<Flag>;
  private chosen = '';

  constructor(
    private readonly view: ClubEntry,
    private readonly node: Node,
  ) {
    node.active = false;
    this.form = node.find('window')!;
    this.rules = new JoinRules(view, this.form);
    this.flags = new RecordList(view, `${node.name}/window/table`, 'node/prefab_teamNode', (tile, flag) =>
      this.fillTile(tile, flag),
    );
    for (const path of ['mask', 'window/btn_close']) view.onClickNode(node.find(path), () => this.close());
    view.onClickNode(this.form.find('btnCreate'), () => this.create());
    coverWhileModerated(view, this.form.find('nameCover'), getText('text18559'));
    coverWhileModerated(view, this.form.find('noticeCover'), getText('text02139'));
  }

  show(): void {
    this.view.ctrl.getTeamCreateInfo(() => {
      this.node.active = true;
      this.updateUI();
    });
  }

  private close(): void {
    this.node.active = false;
  }

  private updateUI(): void {
    const { vipLv, picList } = this.view.model.teamCreateInfo;
    setLabel(this.form.find('vip/txt'), vipLv);
    setLabel(this.form.find('vipTip'), getText('text01133', vipLv));
    this.chosen = picList[0]?.pic ?? '';
    this.flags.showFromStart(picList);
  }

  private fillTile(tile: Node, { pic, num }: Flag): void {
    showFlag(tile.find('flag'), pic);
    setLabel(tile.find('num'), num);
    setShown(tile.find('selected'), pic === this.chosen);
    this.view.onClickNode(tile, () => this.setSelectNode(pic));
  }

  private setSelectNode(pic: string): void {
    this.chosen = pic;
    this.flags.show(this.flags.records);
  }

  private create(): void {
    const { ctrl } = this.view;
    const { name, autoJoinFlag, condition } = this.rules;
    const notice = sendable(this.form.find('editNotice')!.get(EditBox)!.text);
    ctrl.getTeamCreate(name, this.chosen, notice, autoJoinFlag, condition, ctrl.enter);
  }
}
