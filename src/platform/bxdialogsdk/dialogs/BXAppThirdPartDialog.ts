import { Config } from '../../../core/config/Config';
import { Platform } from '../../../core/config/Platform';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { copyText } from '../../../core/util/copyText';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { platform } from '../../../engine/platform/current';
import { registerComponent } from '../../../engine/scene/registry';
import { BXAnalytics } from '../../analytics/BXAnalyticsManager';
import { sceneName } from '../../analytics/BXCommonSDK';
import { askUserInfo } from '../http/userInfo';
import { simpleHtmlCleanup, splitContentIntoPages } from '../text/plainPages';
import { KitDialog } from './KitDialog';
import { Pager } from './Pager';

const dialog_name = 'third_part_privacy_dialog';
const dialog_type = 'third_part_privacy';
const BAR = 'Safe/PaginationControls';
const PARTS = {
  scroll: 'Safe/ScrollView',
  previous: `${BAR}/PrevButton`,
  next: `${BAR}/NextButton`,
  label: `${BAR}/PageLabel`,
  countText: 'text00308',
};
const TEXT = `${PARTS.scroll}/view/content/RichText`;
/** Milliseconds between two turns of a page. */
const DEBOUNCE_TIME = 1500;
/** Seconds. */
const LONG_PRESS = 1;

/** The list of what is shared with partners, as plain text. A long press copies the page. */
export class BXAppThirdPartDialog extends KitDialog {
  private pager!: Pager;
  private pages: string[] = [];
  private lastClickTime = 0;
  private pressTask = 0;

  override onCreate(): void {
    this.keepInSafeArea();
    this.pager = new Pager(this, PARTS, page => this.turnTo(page));
    this.onClickNode('Safe/Header/CloseButton', this.closeDialog);
    const text = this.getNode(TEXT)!;
    text.on('touchStart', this.beginPress, this);
    for (const end of ['touchEnd', 'touchCancel'] as const)
      text.on(end, () => core.scheduler.removeTask(this.pressTask), this);
    void askUserInfo<{ word_text?: string | null }>('getAppThirdPartShareMsg', dialog_type).then(
      this.whileOpen(data => this.processThirdPartyData(String(data?.word_text ?? ''))),
    );
    BXAnalytics.trackDialogOpen(dialog_name, { dialog_type, scene_name: sceneName() });
  }

  override closeDialog(): void {
    const read = { current_page: this.pager.current + 1, total_pages: this.pages.length };
    BXAnalytics.trackDialogClose(dialog_name, { dialog_type, close_trigger: 'user_action', ...read });
    super.closeDialog();
  }

  private processThirdPartyData(html: string): void {
    this.pages = splitContentIntoPages(simpleHtmlCleanup(html));
    this.pager.pages = this.pages.map(escapeText);
    this.setShown(BAR, this.pages.length > 1);
    if (!this.pager.show(0)) this.setRichText(TEXT, '<color=#ff0000>获取数据失败，请检查网络连接。</color>');
  }

  private turnTo(page: number): void {
    const [now, from] = [platform().clock.now(), this.pager.current];
    if (now - this.lastClickTime < DEBOUNCE_TIME || !this.pager.show(page)) return;
    this.lastClickTime = now;
    const turn = { from_page: from + 1, to_page: page + 1, total_pages: this.pages.length };
    BXAnalytics.trackButtonClick(page < from ? 'prev_page' : 'next_page', { dialog_type, dialog_name, ...turn });
  }

  private beginPress(): void {
    const page = this.pages[this.pager.current];
    const copy = async () => {
      const isCopied = await copyText(page);
      // That host says so itself.
      if (!isCopied || Config.Instance.platform !== Platform.Wechat)
        gcore.uiMgr.toast(isCopied ? '复制成功' : '复制失败');
    };
    if (page) this.pressTask = this.delayTask(() => void copy(), LONG_PRESS);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'bxdialogsdk:prefab/ThirdPartDialog': BXAppThirdPartDialog['args'];
  }
}
registerComponent('BXAppThirdPartDialog', BXAppThirdPartDialog);
