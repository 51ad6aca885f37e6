import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { type MaybeNode, setRichText, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { Foot } from '../../names/squad/member';
import { fullPortrait, qualityTag } from '../../widgets/cards/playerPictures';

const FEET: Record<Foot, string> = { L: 'text01479', R: 'text01480', B: 'text01481' };

/** The tabs of a filter by position: all, then from forwards to keepers. */
export const FILTERS = [undefined, 4, 3, 2, 1, 0];

export const footName = (foot: Foot): string => getText(FEET[foot] ?? FEET.B);

/** Of a fraction, without the errors of its multiplication. */
export const percentOf = (rate: number): number => Number((100 * rate).toFixed(2));

export function showPortrait(view: BaseView, node: MaybeNode, pic: string): void {
  view.setSpriteNode(node, ...fullPortrait(pic), false);
}

export function showQualityTag(
  view: BaseView,
  node: MaybeNode,
  { quality, sp }: { quality: number; sp: number },
): void {
  view.setSpriteNode(node, ...qualityTag(quality, sp), false);
}

/** By how much a price lies above or below a player's value; nothing at 0. */
export function showRate(text: Node, diffRate: number): void {
  text.active = diffRate !== 0;
  setShown(text.find('sprite_up'), diffRate > 0);
  setShown(text.find('sprite_down'), diffRate < 0);
  setRichText(text, getText(diffRate > 0 ? 'text00819' : 'text00820', percentOf(Math.abs(diffRate))));
}
