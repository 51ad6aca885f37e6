import { getText } from '../../../core/text/LanguageMgr';
import { setPressable } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { LegendBranch, NumberSkillRecord } from '../../../model/records/squad/NumberSkillRecord';
import { GameModule } from '../../../names/GameModule';
import { BranchState } from '../../../names/squad/legend';
import { Actions, Network } from '../../../net/Network';
import { WindowDialog } from '../../screen/WindowDialog';
import { branchPicture } from '../jersey';

export enum BranchMode {
  choice = 1,
  single = 2,
}

/** The branches of a legend to choose from, or one of them in detail. */
export class ClothChuanQiTanChuang extends WindowDialog {
  declare args:
    | [mode: BranchMode.choice, number: NumberSkillRecord, onSwitched?: (() => void) | null]
    | [mode: BranchMode.single, branch: LegendBranch];

  protected onOpen(): void {
    const { args } = this;
    this.setShown('window/fengzhi', args[0] === BranchMode.choice);
    this.setShown('window/xiangqin', args[0] === BranchMode.single);
    if (args[0] === BranchMode.choice) this.showChoice(args[1], args[2]);
    else this.showSingle(args[1]);
  }

  private showFace(place: Node, branch: LegendBranch): void {
    this.setSpriteNode(place.find('sprite_cloth'), branchPicture(branch), GameModule.Common, false);
    this.setShown(place.find('lock'), branch.state === BranchState.locked);
    this.setLabel(place.find('label_name'), branch.name);
  }

  private showSingle(branch: LegendBranch): void {
    this.showFace(this.getNode('window/xiangqin')!, branch);
    this.setShown('window/xiangqin/info/use', branch.state === BranchState.inUse);
    this.setRichText('window/xiangqin/info/rich_intro', `<b>${branch.intro}</b>`);
  }

  private showChoice({ skillId, branchInfo }: NumberSkillRecord, onSwitched?: (() => void) | null): void {
    const refetch = () =>
      Network.Instance.send(
        Actions.GetSimNumberSkill,
        ({ data }) => {
          if (!this.markClose) this.showChoice(data.numSkillInfo, onSwitched);
          onSwitched?.();
        },
        skillId,
      );
    for (const [k, row] of this.getNode('window/fengzhi')!.children.entries()) {
      const branch = branchInfo[k];
      row.active = !!branch;
      if (!branch) continue;
      const button = row.find('btn_off')!;
      this.showFace(row, branch);
      button.active = branch.state !== BranchState.inUse;
      this.setShown(row.find('label_txt'), !button.active);
      setPressable(button, branch.state === BranchState.open);
      this.setLabel(button.find('txt'), getText(branch.state === BranchState.locked ? 'text00611' : 'text18532'));
      this.onClickNode(button, () =>
        Network.Instance.send(Actions.MemberSwitchLegendSkill, refetch, skillId, branch.branchId),
      );
    }
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/clothchuanqi/prefab_chuanqitanchuang': ClothChuanQiTanChuang['args'];
  }
}
registerComponent('ClothChuanQiTanChuang', ClothChuanQiTanChuang);
