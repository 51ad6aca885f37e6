import { dialog, table } from '../../kit';
import { QUIZ_ROW, quizResultRow } from '../../kit/competitions/quiz';

export const prefabs = {
  prefab_share_guess: dialog(
    'prefab_share_guess',
    { view: 'ShareGuess', size: [700, 820], title: '竞猜详情', tone: 'purple' },
    table('table', { at: [0, -14], size: [650, 700], cell: QUIZ_ROW, gap: [0, 8] }),
  ),
  prefab_share_guess_node: quizResultRow('prefab_share_guess_node'),
};
