import { fillSlots } from '../../common/claim/fillSlots';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';

/** Seconds before a tap closes it. */
const READING = 1;

/** Shows a privilege card that has just been bought. */
export class DianqiuPrivilegePopView extends WindowDialog {
  declare args: [rewards: RewardRecord[] | null | undefined, intro: string, picture: string, onClosed: () => void];

  protected onOpen(): void {
    const [rewards, intro, picture] = this.args;
    fillSlots(this.getNode('rewards'), rewards);
    this.setLabel('label_intro', intro);
    this.setSpriteNode('sprite_privilege_icon', picture, this.module);
    core.audioMgr.playEffect(MusicRes.GetReward, GameModule.Music);
    this.delayTask(() => this.closeOn('sprite_mask'), READING);
  }

  protected override onLeave(): void {
    this.args[3]();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-dianqiu:prefab_privilege_get_dianqiu': DianqiuPrivilegePopView['args'];
  }
}
registerComponent('DianqiuPrivilegePopView', DianqiuPrivilegePopView);
