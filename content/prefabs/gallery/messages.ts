/*
 * Builds a page of buttons, one for each kind of shared message, under the `MessageShow` script.
 */
import { button, node, script, sprite } from '../../kit';

/**
 * Keys become node names, and their order fills three columns: `deletion`, at index 5, stands at
 * [235, 450].
 */
const buttons = {
  toast: '飘字',
  longToast: '长飘字',
  question: '询问',
  countdown: '倒计时',
  longQuestion: '长询问',
  deletion: '删除账号',
  notice: '通知',
  dialog: '对话框',
  special: '珍贵球员',
  player: '新球员',
  feature: '新功能',
  request: '请求中',
  load: '加载中',
  loading: '等待',
  console: '控制台',
};

/** Opens the small windows that all features share. */
export default node(
  'messages',
  { size: [750, 1334], components: [script('MessageShow')] },
  sprite('icon', 'texture/res/sprite_icon_league', { at: [230, -560], size: [120, 120] }),
  ...Object.entries(buttons).map(([name, text], i) =>
    button(name, text, { at: [((i % 3) - 1) * 235, 560 - Math.floor(i / 3) * 110], size: [215, 84] }),
  ),
);
