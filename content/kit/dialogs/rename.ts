import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { button } from '../button';
import { editBox } from '../input';
import { type Child, fill, node } from '../node';
import { blocker } from '../sprite';
import { label, richText } from '../text';
import { mask, SCREEN, windowFrame } from '../window';

/** A small box with one name field. Its parts hang directly below the root, where the code looks for them. */
export const renameBox = (name: string, title: string, inputX: number, ...children: Child[]): NodeData =>
  node(
    name,
    { size: SCREEN, pin: fill },
    blocker(),
    mask(),
    windowFrame('window', { size: [600, 420], title, close: false }),
    label('label_hint', '请输入新的名称', { at: [0, 122], style: 'hint' }),
    editBox('input', { at: [inputX, 56], size: [400, 72], placeholder: '2到12个字', maxLength: 12 }),
    richText('richtext_cd', '', { at: [0, -22], size: [500, 40], align: 'center', fontSize: 24 }),
    button('btn_ok', '确定', { at: [0, -124] }),
    ...children,
  );
