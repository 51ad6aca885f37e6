import { fillSlots } from '../../common/claim/fillSlots';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { BaseView } from '../../core/view/BaseView';
import { LayerName } from '../../core/view/Layer';
import { triggerGuide } from '../../model/guideEvents';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { TeamBattle } from './TeamBattle';

/** A window over the team battle's panel, which is hidden and shown again for as long as that is open. */
export abstract class TeamPopup extends BaseView {
  declare args: [panel: TeamBattle];
  /** What the tutorial is told once it has opened. */
  protected readonly guideEvent?: string;

  protected get panel(): TeamBattle {
    return this.args[0];
  }

  open(): void {
    this.showToLayer(LayerName.Popup);
    this.node.siblingIndex = Number.MAX_SAFE_INTEGER;
    gcore.uiMgr.scaleWindowAnim(this, this.node, () => this.guideEvent && triggerGuide(this.guideEvent));
    this.refresh();
  }

  abstract refresh(): void;

  protected onClosers(close: () => void): void {
    for (const path of ['mask', 'window/btn_close']) this.onClickNode(path, close);
  }

  protected showArmy(name: string, cost: number, rewards: RewardRecord[], isCleared: boolean): void {
    this.setLabel('window/label_title', name);
    this.setRichText('window/rich_cost', getText('text01079', cost));
    fillSlots(this.getNode('window/rewards'), rewards, isCleared);
  }
}
