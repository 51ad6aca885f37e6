/*
 * Fills small prefab dialogs from the entries in identity.dialogConfigData. On creation the shared
 * base wires the closing button, lets the subclass choose an entry, and then either has it fill
 * the nodes or passes the subclass's failure text to failCallback. Subclasses differ in how they
 * match an entry and in which texts and pictures they set. Notice and age rating share one layout,
 * while the other two place their content themselves.
 */
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { registerComponent } from '../../../engine/scene/registry';
import { findDialog } from '../identity';
import { type DialogContent, DialogType } from '../records';
import { KitDialog } from './KitDialog';

type Size = [width: number, height: number];

/**
 * Differs from PICTURE only in the capital B, and the two are not interchangeable: the notice and
 * age dialogs use this path, the event dialog the other.
 */
const WINDOW = 'gameContainer/Background';
const PICTURE = 'gameContainer/background';
const TEXT = `${WINDOW}/ScrollView/view/content`;

/** A small dialog whose texts and pictures the publisher has set up. Without them it stays as its prefab is, and can be closed. */
abstract class ConfiguredDialog extends KitDialog {
  protected abstract readonly closer: string;
  protected abstract readonly failure: string;

  protected abstract choose(): DialogContent | undefined;

  protected abstract fill(content: DialogContent): void;

  override onCreate(): void {
    this.onClickNode(this.closer, this.closeDialog);
    const content = this.choose();
    if (content) this.fill(content);
    else this.options.failCallback?.(this.failure);
  }

  /**
   * Anything but 'horizontal', a missing orientation included, gets the portrait size.
   */
  protected orient({ screenOrientation }: DialogContent, landscape: Size, portrait: Size): void {
    this.getNode('gameContainer')!.setSize(...(screenOrientation === 'horizontal' ? landscape : portrait));
  }

  /**
   * Escaping makes the text show as it was written, so a '<' in it does not start a tag. A missing
   * title or text empties the label instead of leaving the prefab's wording.
   */
  protected showNotice(content: DialogContent, text?: string): void {
    this.orient(content, [600, 350], [600, 650]);
    this.setLabel(`${WINDOW}/TitleLabel`, content.title ?? '');
    this.setRichText(`${TEXT}/RichText`, escapeText(text ?? ''));
  }

  protected chooseById(type: DialogType): DialogContent | undefined {
    // The comparison is strict, so btnId has to be of the same type as the entry's id: 7 does not
    // match '7'.
    return findDialog(type, (_content, { id }) => id === this.options.btnId);
  }
}

export class BXNoticeDialog extends ConfiguredDialog {
  protected readonly closer = `${WINDOW}/ConfirmBtn`;
  protected readonly failure = 'NoticeDialog 请求失败';

  protected choose(): DialogContent | undefined {
    // Both sides become strings, so 2 matches '2'. When neither has a poptime, both read
    // 'undefined' and match as well.
    return findDialog(DialogType.notice, ({ poptime }) => String(poptime) === String(this.options.poptime));
  }

  protected fill(content: DialogContent): void {
    this.showNotice(content, content.contentText);
    this.showRemote(this.getNode(WINDOW), content.backgroundPicUrl);
    this.showRemote(this.getNode(this.closer), content.confirmButtonPicUrl);
  }
}

export class BXAgeAppropriateDialog extends ConfiguredDialog {
  protected readonly closer = `${WINDOW}/CloseBtn`;
  protected readonly failure = 'AgeAppropriateDialog 请求失败';

  protected choose(): DialogContent | undefined {
    return findDialog(DialogType.ageRating);
  }

  protected fill(content: DialogContent): void {
    // Shows the first item of the list. An absent or empty list gives undefined, which showNotice
    // turns into empty text.
    this.showNotice(content, content.ageAppropriateContent?.[0]);
  }
}

export class BXEventDialog extends ConfiguredDialog {
  protected readonly closer = `${PICTURE}/close_btn`;
  protected readonly failure = 'BXEventDialog 请求失败';

  protected choose(): DialogContent | undefined {
    return this.chooseById(DialogType.event);
  }

  protected fill(content: DialogContent): void {
    this.orient(content, [600, 337], [337, 600]);
    this.showRemote(this.getNode(PICTURE), content.backgroundPicUrl);
    this.showRemote(this.getNode(this.closer), content.closeButtonPicUrl);
  }
}

/** The card of somebody in the customer service. */
export class BXGSDialog extends ConfiguredDialog {
  protected readonly closer = 'close_btn';
  protected readonly failure = 'GSDialog 请求失败';

  protected choose(): DialogContent | undefined {
    return this.chooseById(DialogType.service);
  }

  protected fill(content: DialogContent): void {
    this.setLabel('kefu_name', content.name ?? '');
    this.setLabel('kefu_lianxifangshi', content.contact ?? '');
    // showRemote skips a missing URL, so such a node keeps the prefab's picture.
    this.showRemote(this.getNode('kefu_icon'), content.avatarPicUrl);
    this.showRemote(this.getNode('background'), content.backgroundPicUrl);
    this.showRemote(this.getNode(this.closer), content.closeButtonPicUrl);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'bxdialogsdk:prefab/AgeAppropriateDialog': BXAgeAppropriateDialog['args'];
    'bxdialogsdk:prefab/EventDialog': BXEventDialog['args'];
    'bxdialogsdk:prefab/GSDialog': BXGSDialog['args'];
    'bxdialogsdk:prefab/NoticeDialog': BXNoticeDialog['args'];
  }
}
registerComponent('BXNoticeDialog', BXNoticeDialog);
registerComponent('BXAgeAppropriateDialog', BXAgeAppropriateDialog);
registerComponent('BXEventDialog', BXEventDialog);
registerComponent('BXGSDialog', BXGSDialog);
