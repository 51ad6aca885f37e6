/*
 * Cuts the configured agreement into pages and shows them one at a time. The buttons and the links
 * in the text both end in jumpIdContent, which passes the page to the Pager, and that ignores a
 * page that does not exist. Text and title depend on options.type, with the privacy policy as the
 * default.
 */
import { RichText } from '../../../engine/draw/richtext/RichText';
import { registerComponent } from '../../../engine/scene/registry';
import { findDialog } from '../identity';
import { DialogType } from '../records';
import { convertRichTextToEngine, splitMarkupIntoPages } from '../text/ConvertRichText';
import { KitDialog } from './KitDialog';
import { Pager } from './Pager';

const WINDOW = 'gameContainer/Background';
const PARTS = {
  scroll: `${WINDOW}/ScrollView`,
  previous: `${WINDOW}/prev_btn`,
  next: `${WINDOW}/next_btn`,
  label: `${WINDOW}/page_label`,
  countText: 'text00217',
};

/** The publisher's privacy policy or user agreement, page by page. */
export class BXPrivacyAgreementDialog extends KitDialog {
  private pager!: Pager;

  override onCreate(): void {
    // Has to come before setContent, which hands the pages to this pager.
    this.pager = new Pager(this, PARTS, page => this.jumpIdContent(page));
    this.onClickNode(`${WINDOW}/ConfirmBtn`, this.closeDialog);
    const text = this.findComponent(`${PARTS.scroll}/view/content/RichText`, RichText)!;
    text.onTagClick = (_onPrivacyClicked, target) => this.jumpIdContent(target);
    this.setContent();
  }

  /** Links in the text name a page, counted from 0. */
  jumpIdContent(page: number | string): void {
    // A link's target may be text: '2' becomes 2, while 'abc' becomes NaN, finds no page and
    // changes nothing.
    this.pager.show(Number(page));
  }

  private setContent(): void {
    const content = findDialog(DialogType.agreement);
    const isUsers = this.options.type === 'userAgreement';
    this.setLabel(`${WINDOW}/TitleLabel`, isUsers ? '用户注册服务协议' : '隐私政策');
    this.showRemote(this.getNode(`${WINDOW}/ConfirmBtn`), content?.confirmButtonPicUrl);
    // The content may be one string or a list of parts. flat() evens them out, and a missing one
    // joins to ''.
    const html = [isUsers ? content?.userAgreementContent : content?.privacyPolicyContent].flat().join('');
    if (!html) return this.options.failCallback?.('content empty');
    this.pager.pages = splitMarkupIntoPages(convertRichTextToEngine(html));
    this.pager.show(0);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'bxdialogsdk:prefab/PrivacyDialog': BXPrivacyAgreementDialog['args'];
  }
}
registerComponent('BXPrivacyAgreementDialog', BXPrivacyAgreementDialog);
