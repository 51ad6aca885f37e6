import { expect, it } from 'vitest';
import { Prefab } from '../../engine/prefab/Prefab';
import { Node } from '../../engine/scene/Node';
import { copyOf } from './template';

it('copies an instance of a prefab, and a template that stands in a screen', () => {
  const row = { name: 'row', width: 10 };
  const screen = new Prefab(
    'test',
    'screen',
    { name: 'screen', children: [{ name: 'list', children: [row] }] },
    new Map(),
  );
  const instance = screen.instantiate();
  expect(copyOf(instance).find('list/row')!.width).toBe(10);
  expect(copyOf(instance.find('list/row')!).width).toBe(10);
  expect(() => copyOf(new Node('stray'))).toThrow('stray');
});
