import type { BaseView } from '../../../core/view/BaseView';
import type { Node } from '../../../engine/scene/Node';

/** What the player's state says now. */
export type Rule = () => boolean;

/** One button around the town. */
export interface HudButton {
  /** Below the HUD's root. */
  path: string;
  /** Without a rule, whoever owns the button shows and hides it. */
  shown?: Rule;
  dot?: Rule;
  open?: () => unknown;
  /** Sets its picture or label, whether it shows or not. */
  dress?: (node: Node, view: BaseView) => void;
}

/** The lists that hold the buttons at the top. */
export const Rack = {
  left: 'left_top/btn_list',
  middle: 'left_top/btn_list_horizontal',
  right: 'right_top/btn_list',
} as const;

export const FOLDED_GROUP = 'left_bot/elasticBtnGroup';

/** A button's red dot, which goes by three names. */
export const dotOf = (button: Node): Node | undefined =>
  button.find('sprtie_tip') ?? button.find('sprite_tip') ?? button.find('redTip');
