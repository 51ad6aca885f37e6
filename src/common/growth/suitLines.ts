import { getText } from '../../core/text/LanguageMgr';
import { setRichText, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { SuitEffect } from '../../model/records/squad/EquipRecord';

export const SuitColor = { inactive: 'a8a8af', active: 'ff7d1e' } as const;

/** The three rich texts that tell of one effect. An empty one is hidden. */
export interface SuitLine {
  name: string;
  effect: string;
  stars: string;
}

type Keys = readonly [inactive: string, active: string];

/** Keys of the texts of an effect. */
export interface SuitTexts {
  name: Keys;
  effect: Keys;
}

const EFFECT: Keys = ['text00681', 'text00684'];

/** For the effect that is bound to the piece's number, and for that of the whole suit. */
export const NUMBER_EFFECT: SuitTexts = { name: ['text00680', 'text00683'], effect: EFFECT };
export const PLAIN_EFFECT: SuitTexts = { name: ['text00679', 'text00682'], effect: EFFECT };

/** The stars at which an effect grows, those beyond the present ones in grey. Empty when it names none. */
function starLine({ suitIntro, skillInfo: { star } }: SuitEffect): string {
  const [, chinese, portuguese] = /到(.*?)时|chegar a\s*([\d/]+)/.exec(suitIntro ?? '') ?? [];
  const steps = chinese ?? portuguese;
  if (!steps) return '';
  const marked = steps.replace(String(star), `${star}<color=#${SuitColor.inactive}>`);
  return getText('text00678', star > 0 ? getText('text01394', marked) : getText('text01395', steps));
}

export function suitLine(effect: SuitEffect, number: number | string, texts: SuitTexts): SuitLine {
  const { state, suitNum, skillInfo } = effect;
  const key = state === 0 ? 0 : 1;
  return {
    name: getText(texts.name[key], key ? SuitColor.active : SuitColor.inactive, suitNum, number),
    effect: getText(texts.effect[key], skillInfo.intro, SuitColor.active, key ? skillInfo.star : suitNum),
    stars: starLine(effect),
  };
}

/** Fills a `suitBlock` of the kit, which is hidden when it has no line. */
export function showSuitBlock(block: Node, title: string, lines: readonly (SuitLine | undefined)[]): void {
  const content = block.find('lines/view/content')!;
  const show = (name: string, text = '') => {
    setShown(content.find(name), text !== '');
    setRichText(content.find(name), text);
  };
  block.active = lines.some(line => line);
  show('title', title);
  for (const k of [0, 1])
    for (const part of ['name', 'effect', 'stars'] as const) show(`${part}${k + 1}`, lines[k]?.[part]);
}
