import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { popMgr } from '../../../core/view/popup/popMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { VideoRecord } from '../../../model/records/squad/VideoRecord';
import { GameModule } from '../../../names/GameModule';
import { showVideoCard } from '../../growth/SkillVideoItemCompt';
import { WindowDialog } from '../../screen/WindowDialog';

/** The tap that closed the popup before must not close this one. */
const DEAF_SECONDS = 0.5;

/** A star-up has unlocked a player's video. It comes through the popup queue. */
export class Role_SkillVideoOpen extends WindowDialog {
  declare args: [reply: { videoSkill: VideoRecord }, onGo?: () => void];
  protected override readonly settings = { grows: true, closers: [] };

  protected onOpen(): void {
    const [{ videoSkill }, onGo] = this.args;
    showVideoCard(this.getNode('window')!, videoSkill);
    this.setLabel('window/label_name', videoSkill.skillName);
    this.setRichText('window/rich_intro', getText('text00014', videoSkill.skillIntro ?? ''));
    this.delayTask(() => this.closeOn('window/btn_close'), DEAF_SECONDS);
    this.onClickNode('window/btn_go', () => {
      this.handleClose();
      onGo?.();
      void gcore.uiMgr.openUI('prefab_skillvideo', GameModule.SkillVideo);
    });
  }

  protected override onLeave(): void {
    popMgr.Instance.closePopup();
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/skillvideo/prefab_skillvideo_open': Role_SkillVideoOpen['args'];
  }
}
registerComponent('Role_SkillVideoOpen', Role_SkillVideoOpen);
