/*
 * Builds the league's match page for each suffix: the fixture and standings in an overlay, with
 * the ranking button at the bottom edge.
 */
import { button, edge, overlay, panel, titleBar } from '../../kit';
import { byName, fixturePanel, GENERATIONS, line, scheduleButton, standingsPanel } from '../../kit/tournament';

/**
 * The editor's name and the coach button exist just on the page whose suffix is empty; for others
 * the expression is false. Code that looks these nodes up must allow for that.
 */
export const prefabs = byName(
  ...GENERATIONS.map(suffix =>
    panel(
      `prefab_kfmatch_match${suffix}`,
      { view: `KFMatch${suffix}`, background: 'night' },
      titleBar('跨服联赛', { tone: 'blue' }),
      overlay(
        'fixture',
        {},
        fixturePanel(
          'blue',
          line('label_tip_editor', '', [0, -130], 560, 32, { style: 'gold' }),
          !suffix && [
            line('label_editor_name', '', [-238, -206], 210, 21),
            button('btn_coach', '更换教练', { at: [238, -206], size: [180, 68], tone: 'blue', hidden: true }),
          ],
        ),
        standingsPanel(8, 524, 'blue'),
        scheduleButton(),
      ),
      edge('bot', 'bottom', { size: [750, 112] }, button('btn_rank', '各组排名', { size: [250, 80], tone: 'blue' })),
    ),
  ),
);
