import { fillSlot } from '../../common/claim/fillSlots';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import type { MonthCard } from '../../names/shop';
import type { MonthCardRecord } from './records';

const LOOK_SECONDS = 1;
const OF_EACH_KIND = 2;

/** Celebrates a month card that has come into force, with all that it gives. */
export class PayPrivilegeView extends WindowDialog {
  declare args: [card: MonthCardRecord, type: MonthCard];
  protected override readonly settings = { closers: [] };

  protected onOpen(): void {
    const [{ intro, dayReward, buyReward }, type] = this.args;
    const lines = intro.split(';');
    const rewards = [
      ...dayReward.slice(0, OF_EACH_KIND).map(reward => ({ reward, tip: 'text00885' })),
      ...buyReward.slice(0, OF_EACH_KIND).map(reward => ({ reward, tip: 'text00886' })),
    ];
    this.setSpriteNode('sprite_privilege_icon', `privilege/spirte_privilege_${type}`, GameModule.Common);
    for (const [i, line] of this.getNode('provileges')!.children.entries()) {
      line.active = i < lines.length;
      this.setRichText(line.find('ruch_provileges'), getText('text00884', lines[i] ?? ''));
    }
    for (const [i, slot] of this.getNode('rewards')!.children.entries()) {
      fillSlot(slot, rewards[i]?.reward);
      if (rewards[i]) setLabel(slot.find('label_tip'), getText(rewards[i].tip));
    }
    core.audioMgr.playEffect(MusicRes.GetReward, GameModule.Music);
    this.delayTask(() => this.closeOn('sprite_mask'), LOOK_SECONDS);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'pay:prefab_privilege_open': PayPrivilegeView['args'];
  }
}
registerComponent('PayPrivilegeView', PayPrivilegeView);
