/*
 * Finds a quality's text key in a fixed table and gets the text through `getText`.
 */
import { getText } from '../../../core/text/LanguageMgr';

/** Names of the qualities 2 to 6. */
export class QualityTypeTxt {
  private static readonly keys: Readonly<Record<number, string>> = {
    2: 'text01630',
    3: 'text01631',
    4: 'text01632',
    5: 'text01633',
    6: 'text01634',
  };

  static getQualityTxt(quality: number): string {
    // An unlisted quality, such as 1, asks for the empty key.
    return getText(QualityTypeTxt.keys[quality] ?? '');
  }
}
