/*
 * Asks for the player's nickname and avatar in a window of the game, and lays the host's button
 * over its left button while it is shown. agreed runs only after a tap that brought data. The
 * button is removed on each change of the window and on each tap, so no more than one is left over
 * the game.
 */
import { getText } from '../../../core/text/LanguageMgr';
import type { Node } from '../../../engine/scene/Node';
import { modelSlots } from '../../../model/modelSlots';
import { MiniGameUtil } from '../MiniGameUtil';
import type { HostButton } from './HostApi';

const QUESTION =
  '为了实现游戏内的社交互动、数据保存与个性化体验，我们申请获取您的<color=#37AD00>微信昵称和头像</color>。我们会严格保护您的信息安全，仅用于游戏内展示，不会泄露给第三方。';

/** WeChat takes a consent only from a button of its own: an unseen one lies over that of the game's question. */
export class ProfileConsent {
  private button?: HostButton;

  ask(agreed: () => void): void {
    const follow = (state: string, window?: Node) => {
      // Comes before the test of the state, so a closing window takes its button along and a
      // second 'show' does not leave two.
      this.removeButton();
      if (state === 'show' && window?.isValid) this.cover(window.find('window/btn_left')!, agreed);
    };
    modelSlots.showWindow?.(QUESTION, getText('text01237'), getText('text01238'), null, null, 0, null, follow);
  }

  removeButton(): void {
    // Without a button this does nothing, so it may be called at any time and repeatedly.
    this.button?.destroy();
    this.button = undefined;
  }

  private cover(node: Node, agreed: () => void): void {
    this.button = MiniGameUtil.createMiniGameUserInfoButton(node);
    this.button?.onTap(({ errMsg, rawData }) => {
      modelSlots.closeWindow?.();
      this.removeButton();
      // A tap may also end in a refusal: both the ':ok' in the message and the data must be there.
      // Otherwise the window is closed and agreed is not called.
      if (errMsg?.includes(':ok') && rawData) agreed();
    });
  }
}
