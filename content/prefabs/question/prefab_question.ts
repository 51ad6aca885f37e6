/*
 * Builds the survey dialog with its scrolling table, and the row prefab that has the matching cell
 * size. The table shows a thank-you text when it is empty.
 */
import { button, dialog, leftLabel, listRow, rewardRow, TASK_ROW, table } from '../../kit';

/**
 * Go and claim share one position, so a row should show one of them at a time.
 */
const action = (name: string, text: string, tone: 'blue' | 'yellow') =>
  button(name, text, { at: [214, -14], size: [168, 72], tone });

/**
 * `TASK_ROW` sizes both the cell and the row; they must stay equal.
 */
export const prefabs = {
  prefab_question: dialog(
    'prefab_question',
    {
      size: [700, 780],
      title: '有奖问卷',
      tone: 'blue',
      view: 'Question',
      header: ['memo', 'speech-balloon', 'gem-stone'],
      slogan: '说说你的想法',
      note: '填写问卷，领取谢礼',
    },
    table('tableview', {
      at: [0, -96],
      size: [650, 520],
      cell: TASK_ROW,
      gap: [0, 10],
      empty: ['问卷都填完了，谢谢你！', 'memo'],
    }),
  ),
  prefab_question_node: listRow(
    'prefab_question_node',
    { size: TASK_ROW },
    leftLabel('label_name', '', { at: [-298, 46], size: [410, 38], style: 'strong', fontSize: 27 }),
    rewardRow('rewards', 3, { at: [-298, -22], anchor: [0, 0.5], side: 88 }),
    action('btn_go', '去填写', 'blue'),
    action('btn_get', '领取', 'yellow'),
  ),
};
