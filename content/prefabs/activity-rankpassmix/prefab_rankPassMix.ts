/*
 * Configures the shared pass window for ranked play, with taskTabs at 0 and one extra button of
 * its own.
 */
import { linkedPassWindow, passButton } from '../../kit/activities/passes';

export default linkedPassWindow(
  'prefab_rankPassMix',
  {
    view: 'RankPassMix',
    title: '排位通行证',
    tone: 'purple',
    header: ['crown', 'sports-medal', 'chart-increasing'],
    slogan: '王者的奖赏',
    note: '排位赛获得经验，获胜加倍',
    taskTabs: 0,
  },
  passButton('btnGoto', '去排位'),
);
