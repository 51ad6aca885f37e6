import { getText } from '../../../core/text/LanguageMgr';
import type { AttrKey } from '../../../names/squad/attrs';

export type { AttrKey };

/** An attribute of a football player and its texts: names and explanations, in general and of main attributes. */
export interface AttrTexts {
  type: AttrKey;
  tag: string;
  mainTag: string;
  intro: string;
  mainIntro: string;
}

// The last column holds the names that the server's texts use.
const rows: readonly [type: AttrKey, tag: string, mainTag: string, intro: string, mainIntro: string, name: string][] = [
  ['hp', 'text01486', 'text00346', 'text01652', 'text01653', 'text01804'],
  ['att', 'text00568', 'text01343', 'text01654', 'text01655', 'text00568'],
  ['keep', 'text01487', 'text01320', 'text01656', 'text01657', 'text01805'],
  ['intercept', 'text01488', 'text01342', 'text01658', 'text01659', 'text01488'],
  ['def', 'text01489', 'text01341', 'text01660', 'text01661', 'text01490'],
  ['kick', 'text01491', 'text01319', 'text01662', 'text01663', 'text01491'],
  ['resist', 'text01492', 'text01321', 'text01664', 'text01665', 'text01806'],
  ['pass', 'text01493', 'text01344', 'text01666', 'text01667', 'text01493'],
];

const attributes = rows.map(([type, tag, mainTag, intro, mainIntro]) => ({ type, tag, mainTag, intro, mainIntro }));

/** The eight attributes of a football player. */
export class AttrConst {
  static getAttrConst(type: AttrKey): AttrTexts {
    const { tag, mainTag, intro, mainIntro } = attributes.find(attribute => attribute.type === type)!;
    return {
      type,
      tag: getText(tag),
      mainTag: getText(mainTag),
      intro: getText(intro),
      mainIntro: getText(mainIntro),
    };
  }

  /** The first attribute that a text names. Its members are still text keys. */
  static getAttrCharConst(text: string): Readonly<AttrTexts> | undefined {
    const found = rows.findIndex(row => {
      const name = getText(row[5]);
      return name !== '' && text.includes(name);
    });
    return attributes[found];
  }
}
