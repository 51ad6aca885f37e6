/*
 * Builds the two entry screens of the cup from one shared layout. The entry function lays out
 * every stage of a season on top of each other around STEP_Y: signing up, the qualifiers, the
 * choice of cup and the rest period. The view named in the options has to show the stage that
 * applies.
 */
import { button, type Child, node, sprite } from '../../kit';
import {
  actionButton,
  byName,
  datesLine,
  enterPanel,
  entryScreen,
  fourServers,
  line,
  restNote,
  STEP_Y,
  seasonRibbon,
  signPanel,
  stepPlate,
  trophy,
  twoServers,
} from '../../kit/tournament';

/**
 * One string is one rule, listed in the order of the season.
 */
const RULES = [
  '报名后按战力排名，入围赛自动进行。',
  '排名靠前的球队进入冠军杯，其次进入协会杯。',
  '冠军杯分16个小组，每组前两名晋级淘汰赛。',
  '协会杯直接进行淘汰赛，战平则互射点球。',
  '赛季结束后，奖励通过邮件发放。',
];

/**
 * The caller's children come first, so trophy and ribbon lie beneath the stage panels. The name
 * btn_result occurs twice, among the corners and inside cup, so it must be looked up under its
 * parent.
 */
const entry = (name: string, view: string, ...children: Child[]) =>
  entryScreen(
    name,
    {
      view,
      title: '跨服杯赛',
      tone: 'purple',
      background: 'night',
      corners: ['btn_reward', 'btn_result', 'btn_champion'],
      rules: RULES,
    },
    ...children,
    signPanel(
      node(
        'index',
        { at: [0, STEP_Y - 82], hidden: true },
        line('label_index', '', [-70, 0], 280, 25),
        button('btn_list', '报名名单', { at: [160, 0], size: [150, 54], tone: 'blue' }),
      ),
    ),
    enterPanel('ruwei', '入围赛'),
    node(
      'cup',
      { hidden: true },
      stepPlate(260),
      datesLine(STEP_Y + 92),
      actionButton('btn_cup1', '冠军杯', { at: [-152, STEP_Y + 10], size: [270, 94], tone: 'yellow' }),
      actionButton('btn_cup2', '协会杯', { at: [152, STEP_Y + 10], size: [270, 94], tone: 'purple' }),
      button('btn_result', '入围赛结果', { at: [0, STEP_Y - 82], size: [210, 60], tone: 'blue' }),
    ),
    restNote('sprite_sleep', '杯赛休赛中', STEP_Y + 30),
    datesLine(STEP_Y - 50, { color: '#F5E534' }),
  );

/**
 * Only the first screen carries the final: its title, the teams and a closing note, which stands
 * at the same height as the rest note.
 */
export const prefabs = byName(
  entry(
    'prefab_spcup_enter',
    'SPCupEnter',
    sprite('sprite_cupShadow', 'ui/glow', { at: [0, 37], size: [560, 560], hidden: true }),
    trophy('trophy', 130, 290),
    seasonRibbon('purple'),
    line('final', '总决赛', [0, 502], 340, 40, { style: 'title', hidden: true }),
    twoServers(),
    fourServers('teamFinal', ''),
    restNote('end', '总决赛已落幕', STEP_Y + 30),
  ),
  entry('prefab_spcup_enter2', 'SPCupEnter2', trophy('trophy', 130, 420), seasonRibbon('purple')),
);
