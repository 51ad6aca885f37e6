import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';

/** The settings of components that say what they show. */
const LOOKS = [
  'picture',
  'text',
  'fontSize',
  'lineHeight',
  'color',
  'alpha',
  'gray',
  'outlineColor',
  'outlineWidth',
  'fillRange',
];

/** Makes a node look like another one of the same declaration. Children are left alone. */
export function copyLooks(from: Node, to: Node): void {
  for (const component of to.getAll(Component)) {
    const model = from.get(component.registeredName);
    for (const name of LOOKS) if (model && name in model) Reflect.set(component, name, Reflect.get(model, name));
  }
  const { x, y, width, height, scaleX, scaleY, angle, opacity, active } = from;
  Object.assign(to, { x, y, width, height, scaleX, scaleY, angle, opacity, active });
  to.setAnchor(from.anchorX, from.anchorY);
}
