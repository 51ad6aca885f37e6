import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { button, touchArea } from '../button';
import type { NodeOptions } from '../node';
import { type LabelOptions, label, richText } from '../text';
import { windowFrame } from '../window';

/** A text that opens a document. */
export const documentLink = (name: string, text: string, options: NodeOptions, look: LabelOptions = {}): NodeData =>
  touchArea(name, { size: [170, 44], ...options }, label('txt', text, { fontSize: 26, color: '#1f6fc0', ...look }));

/** The window in which the player agrees to the terms, or leaves. */
export const agreementWindow = (): NodeData =>
  windowFrame(
    'window',
    { size: [640, 560], title: '用户协议' },
    richText('label_tip', '欢迎来到绿茵经理人！<br/>请先阅读并同意以下文件，我们会按照其中的约定保护您的个人信息。', {
      at: [0, 92],
      size: [530, 200],
      fontSize: 28,
      lineHeight: 42,
    }),
    documentLink('btn_user', '《用户协议》', { at: [-110, -56] }),
    documentLink('btn_zhengce', '《隐私政策》', { at: [110, -56] }),
    button('btn_no', '不同意', { at: [-148, -190], tone: 'gray' }),
    button('btn_yes', '同意并进入', { at: [148, -190], size: [240, 84] }),
  );
