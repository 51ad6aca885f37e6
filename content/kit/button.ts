import type { ButtonSettings } from '../../src/engine/prefab/ComponentSettings';
import type { NodeData } from '../../src/engine/prefab/PrefabData';
import type { ToneName } from '../paint/palette';
import { below, type Child, type NodeOptions, node, use } from './node';
import { redDot, sprite } from './sprite';
import { type LabelOptions, label } from './text';

/** The components of a node that is no button of the kit and yet takes taps. */
export const pressable = [use('Button')];

export type ButtonOptions = NodeOptions & {
  tone?: ToneName;
  /** Name of the text's node, where code changes it. */
  textName?: string;
  text?: LabelOptions;
  press?: ButtonSettings['press'];
};

/** A wide button with a text. */
export function button(name: string, text: string, options: ButtonOptions = {}, ...children: Child[]): NodeData {
  const { tone = 'green', textName = 'txt', text: textOptions, press, components = [], ...place } = options;
  const size = place.size ?? [220, 84];
  const room: [number, number] = [size[0] - 32, size[1] - 24];
  return sprite(
    name,
    `ui/btn/${tone}`,
    { ...place, size, components: [use('Button', press ? { press } : {}), ...components] },
    label(textName, text, {
      at: [0, 4],
      size: room,
      style: 'button',
      fontSize: Math.min(32, Math.round(size[1] * 0.4)),
      ...textOptions,
    }),
    ...children,
  );
}

/** Any picture as a button. */
export const pictureButton = (name: string, path: string, options: NodeOptions = {}, ...children: Child[]): NodeData =>
  sprite(name, path, { ...options, components: [use('Button'), ...(options.components ?? [])] }, ...children);

/** An invisible area that can be pressed. */
export const touchArea = (name: string, options: NodeOptions, ...children: Child[]): NodeData =>
  node(
    name,
    { ...options, components: [use('Button', { press: 'none' }), ...(options.components ?? [])] },
    ...children,
  );

export const closeButton = (at: [number, number], name = 'btn_close'): NodeData =>
  pictureButton(name, 'ui/round/red/close', { at, size: [72, 75] });

export const backButton = (at: [number, number], name = 'btn_back'): NodeData =>
  pictureButton(name, 'ui/round/yellow/back', { at, size: [80, 84] });

export const helpButton = (at: [number, number], name = 'btn_help', options: NodeOptions = {}): NodeData =>
  pictureButton(name, 'ui/round/blue/help', { at, size: [60, 63], ...options });

/** A picture with a name below it, as the ways into features have. */
export const iconButton = (name: string, icon: string, text: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: [104, 116], ...options, components: [use('Button'), ...(options.components ?? [])] },
    sprite('icon', icon, { at: [0, 12], size: [88, 88] }),
    label('txt', text, { at: [0, -42], size: [116, 30], style: 'light', fontSize: 23 }),
    redDot([40, 46]),
  );

/** A button with a currency and a price: children `sprite_res` and `label_num`. */
export function priceButton(name: string, currency: string, price: string, options: ButtonOptions = {}): NodeData {
  const { tone = 'yellow', components = [], ...place } = options;
  const size = place.size ?? [220, 84];
  return sprite(
    name,
    `ui/btn/${tone}`,
    { ...place, size, components: [use('Button'), ...components] },
    sprite('sprite_res', `texture/res/sprite_${currency}`, { at: [-size[0] * 0.27, 5], size: [50, 50] }),
    label('label_num', price, { at: [size[0] * 0.1, 4], size: [size[0] * 0.56, size[1] - 26], style: 'button' }),
  );
}

/** A button whose text is a price in money, written by its `PayCostCompt`. */
export const moneyButton = (name: string, options: ButtonOptions = {}, ...children: Child[]): NodeData =>
  button(name, '', { tone: 'orange', text: { components: [use('PayCostCompt')] }, ...options }, ...children);

/** A reward's button for `setBtnState`: blue while it leads to the task (`goto`), yellow to claim, grey otherwise. */
export function claimButton(name: string, options: NodeOptions = {}): NodeData {
  const { size = [168, 72] } = options;
  const { children = [], ...face } = button(name, '领取', { tone: 'yellow', ...options, size });
  return { ...face, children: [sprite('goto', 'ui/btn/blue', { size, hidden: true }), ...children] };
}

/** A box that can be ticked; the mark's node is `sprite_tick`. */
export const checkBox = (name: string, options: NodeOptions & { checked?: boolean } = {}): NodeData => {
  const { checked = false, ...place } = options;
  return sprite(
    name,
    'ui/box',
    { size: [48, 48], ...place, components: [use('Toggle', { checked, mark: below('sprite_tick') })] },
    sprite('sprite_tick', 'ui/tick', { size: [44, 44], hidden: !checked }),
  );
};
