import type { Material } from '../../common/growth/MaterialChoice';
import { MaterialPicker } from '../../common/growth/MaterialPicker';
import type { StarPanel } from '../../common/roledetail/StarPanel';
import { commonCells } from '../../common/screen/RecordList';
import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import { Events } from '../../names/Events';
import { ANY_PLAYER } from '../../names/squad/growth';

const TELL_GUIDE = 0.1;

/** Chooses the cards for one cost slot of a player's star-up. */
export class RoleUpStarList extends MaterialPicker<CardRecord> {
  declare args: [panel: StarPanel, slot: number, memberType: number];

  protected onOpen(): void {
    const [panel, slot] = this.args;
    this.offer(panel.choice, slot);
    this.offerRecruiting(() => panel.host.handleClose());
    this.loadPrefab(...commonCells.player, () =>
      this.delayTask(() => triggerGuide(Events.Event_Guide_Trigger_EnterRoleUpStarChooseExp), TELL_GUIDE),
    );
  }

  /** A special card is not given away by a slip of the finger, unless the slot asks for this very player. */
  protected override confirm({ info }: Material<CardRecord>, agree: () => void): void {
    if (info.sp === 1 && this.args[2] === ANY_PLAYER)
      void gcore.uiMgr.openCommUI('prefab_confirm_sp', null, agree, info);
    else agree();
  }

  protected override onChange(): void {
    this.args[0].updateUpStarBtn();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'role:upStar/prefab_upStarList': RoleUpStarList['args'];
  }
}
registerComponent('RoleUpStarList', RoleUpStarList);
