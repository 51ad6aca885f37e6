import { multiplied } from '../../../engine/draw/color';
import { Label } from '../../../engine/draw/text/Label';
import type { ColorValue } from '../../../engine/prefab/ComponentSettings';
import type { Node } from '../../../engine/scene/Node';
import type { HudType } from '../../../names/match/BattleConst';
import type { BattleEngine } from '../../BattleEngine';

/** Seconds for which a text stands still, and pixels that it then rises. */
const HOLD = 0.5;
const RISE = 20;

/** A number or a word that pops up, rises and fades. */
export interface FloatingText {
  kind: HudType;
  text: string;
  color?: ColorValue;
  /** It shows this far above that node. */
  parent: Node;
  y: number;
  /** It is drawn over everything on the pitch, and stays where it came up. */
  onTop?: boolean;
  scale?: number;
  /** Seconds. */
  growTime: number;
  fadeTime: number;
}

/** Takes the node from the match's pool, and gives it back at the end. */
export function floatText(battle: BattleEngine, floating: FloatingText): void {
  const { kind, text, color = 0xffffff, parent, y, onTop, scale = 1, growTime, fadeTime } = floating;
  battle.factory.getHud(kind, node => {
    const label = (node.find('label_font') ?? node.find('label_content'))!.get(Label)!;
    label.text = text;
    label.color = color;
    label.alpha = 255;
    node.parent = parent;
    node.setPosition(0, y);
    node.setScale(1);
    if (onTop) node.setParent(battle.root.find('hud')!, { keepWorld: true });
    node.setScale(0);

    const [from, bright] = [node.y, label.color];
    const fade = (ratio: number) => {
      const left = Math.round(255 * (1 - ratio));
      node.y = from + RISE * ratio;
      label.color = multiplied(bright, left * 0x010101);
      label.alpha = left;
    };
    const leave = () => battle.tween.doNum(0, 1, fadeTime, fade, HOLD, () => battle.factory.returnHud(kind, node));
    battle.tween.doNum(0, scale, growTime, size => node.setScale(size), 0, leave);
  });
}
