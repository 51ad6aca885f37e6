import { getText } from '../../../core/text/LanguageMgr';

interface Substitute {
  skin: string;
  head?: string;
}

/** What the review edition shows in place of some characters. Callers ask only while the player's `copyRight` is set. */
export class CopyRightCheck {
  private static readonly characters: Readonly<Record<string, Substitute>> = {
    user: { skin: 'bsuser' },
    pirwalt: { skin: 'bspirwalt' },
    korvel: { skin: 'bskorvel', head: 'bskorvel' },
    folmet: { skin: 'bsfolmet' },
    sevtan: { skin: 'bssevtan' },
    nubrik: { skin: 'bsnubrik', head: 'bsnubrik' },
  };

  /** Text keys of a character's name and of its name in the review edition. */
  private static readonly names: readonly [name: string, substitute: string][] = [['text90001', 'text90002']];

  static checkSkin(skin: string): string {
    return CopyRightCheck.characters[skin]?.skin ?? skin;
  }

  static checkHead(head: string): string {
    return CopyRightCheck.characters[head]?.head ?? head;
  }

  static textFilter(text: string): string {
    return CopyRightCheck.names.reduce((filtered, [key, substitute]) => {
      const name = getText(key);
      return name ? filtered.replaceAll(name, getText(substitute)) : filtered;
    }, text);
  }
}
