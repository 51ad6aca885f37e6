import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { button } from '../button';
import { scrollArea } from '../list';
import { use } from '../node';
import { sprite } from '../sprite';
import { richText } from '../text';
import { type DialogOptions, dialog } from '../window';

/**
 * A window that explains a feature in numbered rules, which scroll when they are long; `sprite_btn` closes it too. It needs
 * no code: open it by its path.
 */
export function rulesWindow(name: string, options: Partial<DialogOptions>, ...rules: string[]): NodeData {
  const { size = [640, 680] } = options;
  const text: [number, number] = [size[0] - 112, size[1] - 226];
  const layout = use('Layout', { flow: 'column', spacingY: 18, resize: true });
  return dialog(
    name,
    { title: '玩法说明', tone: 'blue', view: 'RulesDialog', ...options, size },
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, 33], size: [text[0] + 40, text[1] + 32] }),
    scrollArea(
      'rules',
      { at: [0, 33], size: text, contentComponents: [layout] },
      rules.map((rule, i) =>
        richText(`rule${i + 1}`, `<color=#d8691a>${i + 1}.</color> ${rule}`, {
          anchor: [0, 1],
          size: [text[0], 38],
          align: 'left',
          lineHeight: 38,
        }),
      ),
    ),
    button('sprite_btn', '知道了', { at: [0, 72 - size[1] / 2], size: [220, 76] }),
  );
}
