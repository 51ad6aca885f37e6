import type { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Label } from '../../engine/draw/text/Label';
import { type ClickHandler, onClick } from '../../engine/input/clicks';
import type { ColorValue, RichTextSettings } from '../../engine/prefab/ComponentSettings';
import type { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Button } from '../../engine/widgets/Button';
import { Logger } from '../log/Logger';

/** A node that was looked up: one missing part of a screen is logged and does not stop the rest. */
export type MaybeNode = Node | null | undefined;

export function setLabel(node: MaybeNode, text: string | number, color?: ColorValue): void {
  const label = part<Label>(node, 'Label');
  if (!label) return;
  label.text = String(text);
  if (color !== undefined) label.color = color;
}

export function setRichText(node: MaybeNode, text: string | number): void {
  const richText = part<Component & RichTextSettings>(node, 'RichText');
  if (richText) richText.text = String(text);
}

/** On a label or, where there is none, on a rich text. */
export function setText(node: MaybeNode, text: string): void {
  if (node?.get('Label')) setLabel(node, text);
  else setRichText(node, text);
}

/** For parts that a screen or a cell may lack. */
export function setShown(node: MaybeNode, isShown: boolean): void {
  if (node) node.active = isShown;
}

/** A button that can't be pressed is grey. */
export function setPressable(node: MaybeNode, pressable: boolean): void {
  const button = part<Button>(node, 'Button');
  if (button) button.interactable = pressable;
  const sprite = node?.get('Sprite') as Sprite | undefined;
  if (sprite) sprite.gray = !pressable;
}

/** Takes the place of the handler that was there. */
export function setClick(node: MaybeNode, handler: ClickHandler): void {
  if (node) onClick(node, handler);
  else Logger.error('a node to be clicked is missing');
}

function part<T extends Component>(node: MaybeNode, name: string): T | undefined {
  const found = node?.get(name) as T | undefined;
  if (!found) Logger.error('{} has no {}', node?.path ?? 'a missing node', name);
  return found;
}
