import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { node, use } from './node';
import { sprite } from './sprite';
import { label } from './text';

/** One entry of a column at the left of a window: `sprite_bg` marks the chosen one, `sprite_line` parts the others. */
export const columnTab = (name: string): NodeData =>
  node(
    name,
    { size: [184, 78], components: [use('Button', { press: 'none' })] },
    sprite('sprite_bg', 'ui/tab/on', { size: [180, 74], hidden: true }),
    sprite('sprite_line', 'ui/line', { at: [0, -36], size: [150, 4] }),
    label('label_name', '', { at: [0, 3], size: [160, 44], fontSize: 26, color: '#838383' }),
  );
