import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import { iconButton } from '../button';
import { type Child, fill, node } from '../node';
import { sprite } from '../sprite';
import { label, richText } from '../text';
import { edge, looseTitleBar, overlay, panel, SCREEN } from '../window';
import { drawLight } from './draw';

interface DrawScreenParts {
  view: string;
  title: string;
  tone: ToneName;
  background: string;
  /** What stays while the light grows. */
  scenery?: Child;
  stage: Child;
  /** Around the middle of the screen's lowest 340 units. */
  buttons: Child;
}

/** A line that tells how soon a good player is certain. */
export const promiseLine = (name: string, y: number): NodeData =>
  sprite(
    name,
    'ui/panel/dark',
    { at: [0, y], size: [520, 44] },
    richText('txt', '', { align: 'center', color: '#ffffff', fontSize: 25 }),
  );

export const sideButtons = {
  record: iconButton('btn_record', 'ui/icon/ledger', '招募记录'),
  odds: iconButton('btn_prop', 'ui/icon/bar-chart', '概率公示'),
  packs: iconButton('btn_liangou', 'ui/icon/wrapped-gift', '连购礼包', { hidden: true }),
};

/** A screen that draws players, with the parts that a `DrawScreen` hides and shows. */
export const drawScreen = (name: string, parts: DrawScreenParts): NodeData =>
  panel(
    name,
    { view: parts.view, background: parts.background },
    parts.scenery,
    node('stage', { size: SCREEN, pin: fill }, parts.stage),
    edge(
      'btns',
      'bottom',
      { size: [750, 340] },
      promiseLine('promise', 96),
      parts.buttons,
      label('label_limit', '', { at: [0, -146], size: [400, 30], style: 'light', fontSize: 22 }),
    ),
    looseTitleBar(parts.title, parts.tone),
    drawLight(),
    overlay('reward', {}),
  );
