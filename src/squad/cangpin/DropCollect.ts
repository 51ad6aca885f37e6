import { playResultHead, slideIn } from '../../common/growth/resultMotion';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { GameModule } from '../../names/GameModule';
import type { Effects } from './records';

const RISE_SECONDS = 0.15;

/** Shows a collectible that has just been won. */
export class DropCollect extends WindowDialog {
  declare args: [reward: RewardRecord & Effects, onClosed?: (() => void) | null];

  override handleClose(): void {
    const [, onClosed] = this.args;
    super.handleClose();
    onClosed?.();
  }

  protected onOpen(): void {
    const [{ name, pic, effectIntro2, effectIntro }] = this.args;
    this.setSpriteNode('top/picture', `texture/collect/${pic}`, GameModule.CangPin, false);
    this.setLabel('mid/label_name', name);
    this.setRichText('mid/base/rich_txt', getText('text00272', effectIntro2));
    this.setRichText('mid/passive/rich_txt', getText('text00272', effectIntro));
    playResultHead(this, this.getNode('title/ribbon'), this.getNode('top/picture'));
    slideIn(this, this.getNode('mid'), { y: -500 }, RISE_SECONDS);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'cangpin:prefab_dropCollect': DropCollect['args'];
  }
}
registerComponent('DropCollect', DropCollect);
