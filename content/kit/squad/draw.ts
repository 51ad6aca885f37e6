import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import { button, checkBox, touchArea } from '../button';
import { type Child, type NodeOptions, node } from '../node';
import { redDot, slot, sprite } from '../sprite';
import { leftLabel } from '../text';

/** `btn_get` with its price above it, which `showDrawPrice` writes, and the red dot `sprite_tip`. */
export const drawButton = (
  name: string,
  text: string,
  { tone = 'yellow', ...place }: NodeOptions & { tone?: ToneName },
  ...children: Child[]
): NodeData =>
  node(
    name,
    { size: [280, 100], ...place },
    sprite(
      'cost',
      'ui/panel/deep',
      { at: [0, 78], size: [190, 44] },
      slot('sprite_res', [46, 46], { at: [-56, 1] }),
      leftLabel('label_num', '', { at: [-24, 0], size: [110, 36], style: 'light', fontSize: 28 }),
    ),
    button('btn_get', text, { size: [280, 100], tone }),
    redDot([128, 42], 'sprite_tip'),
    ...children,
  );

/** "btns/left" for one draw and "btns/right" for ten, at the foot of an event's screen. */
export const oneAndTen = (verb: string): NodeData =>
  node(
    'btns',
    { at: [0, -500] },
    drawButton('left', `${verb}1次`, { at: [-166, 0], tone: 'blue' }),
    drawButton('right', `${verb}10次`, { at: [166, 0] }),
  );

/** What a `DrawTransition` lets grow. */
export const drawLight = (): NodeData =>
  sprite('light', 'drop:texture/light', { at: [0, 60], size: [200, 200], hidden: true });

/** The switch that spares the player the animation: a `Toggle` at `box`. */
export const skipSwitch = (name: string, options: NodeOptions): NodeData =>
  node(
    name,
    options,
    checkBox('box', { at: [-64, 0] }),
    leftLabel('txt', '跳过动画', { at: [-32, 0], style: 'light' }),
  );

export const POOL_TAG: [number, number] = [328, 128];

/** A pool in a row of tags: `btn` chooses it, `selected` marks it, `label_time` counts down. */
export const poolTag = (name: string, title: string, tone: ToneName, icon: string, ...children: Child[]): NodeData =>
  node(
    name,
    { at: [0, -POOL_TAG[1] / 2 - 8], size: POOL_TAG },
    touchArea(
      'btn',
      { size: POOL_TAG },
      sprite('picture', `ui/header/${tone}/${POOL_TAG.join('x')}/${icon}`, { size: POOL_TAG }),
      leftLabel('label_title', title, { at: [-146, 32], size: [170, 42], style: 'gold', fontSize: 32 }),
    ),
    leftLabel('label_time', '', { at: [-146, -8], size: [220, 28], style: 'light', fontSize: 21 }),
    sprite('selected', 'ui/select', { size: [POOL_TAG[0] + 8, POOL_TAG[1] + 8], hidden: true }),
    ...children,
  );
