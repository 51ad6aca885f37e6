import { WindowDialog } from '../../common/screen/WindowDialog';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import type { AdvancePreview } from '../../model/records/squad/GrowthRecord';
import { ColorAuto } from '../../names/ColorAuto';
import { Actions, Network } from '../../net/Network';
import type { RoleView } from './RoleView';

/** The quality that each row spends; it gains the next. */
const ROWS = [2, 3];

/** How many cards of a quality the advance spends, and how many of the next one it yields. */
function advanceCounts(
  { consumerIds, rewards }: AdvancePreview,
  qualities: ReadonlyMap<number, number>,
  quality: number,
): { spent: number; gained: number } {
  const entries = (consumerIds ?? '').split(/[;,]/).map(entry => entry.split(':').map(Number));
  return {
    spent: entries.reduce((sum, [id = 0, copies = 0]) => sum + (qualities.get(id) === quality ? copies : 0), 0),
    gained: (rewards ?? []).reduce((sum, reward) => sum + (reward.quality === quality + 1 ? reward.num : 0), 0),
  };
}

/** Turns spare cards into better ones with one tap. The server chooses them. */
export class RoleUpStarAuto extends WindowDialog {
  declare args: [list: Pick<RoleView, 'idQualityMap' | 'updateUI'>];
  protected override readonly settings = { closers: ['mask', 'window/btn_close', 'window/btn_cancel'] };

  protected onOpen(): void {
    this.banBtn('window/btn_confirm');
    Network.Instance.send(
      Actions.PreviewAutoQuality,
      this.whileOpen(({ data }) => this.showPreview(data)),
    );
  }

  private showPreview(preview: AdvancePreview): void {
    for (const [index, quality] of ROWS.entries()) {
      const { spent, gained } = advanceCounts(preview, this.args[0].idQualityMap, quality);
      const color = gained > 0 ? ColorAuto.Green : ColorAuto.Red;
      this.setRichText(`window/ori${index + 1}/txt_num`, getText('text00899', color, spent));
      this.setLabel(`window/result${index + 1}/txt_num`, getText('text00481', gained));
      if (gained > 0) this.activeBtn('window/btn_confirm');
    }
    this.onClickNode('window/btn_confirm', () => this.advance(preview));
  }

  private advance({ playerUnitIds, consumerIds, rewards }: AdvancePreview): void {
    const [list] = this.args;
    const done = () => {
      this.handleClose();
      list.updateUI();
      gcore.uiMgr.showDropReward(rewards);
    };
    Network.Instance.send(Actions.AutoUpMemberQuality, done, playerUnitIds, consumerIds);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'role:upStar/prefab_upStarAuto': RoleUpStarAuto['args'];
  }
}
registerComponent('RoleUpStarAuto', RoleUpStarAuto);
