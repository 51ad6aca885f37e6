/*
 * Builds three entry screens of the league on one frame: two for clubs, one of them for the
 * finals, and one for single managers. What they share is in entry, and each screen passes its own
 * centrepiece and servers as children.
 */
import { type Child, sprite } from '../../kit';
import {
  byName,
  enterPanel,
  entryScreen,
  fourServers,
  line,
  restNote,
  STEP_Y,
  seasonRibbon,
  signPanel,
  trophy,
  twoServers,
} from '../../kit/tournament';

const RULES = [
  '按战力分组，每组8支球队，主客场共14轮。',
  '胜一场得3分，平一场得1分。',
  '开赛前可在比赛大厅调整阵容。',
  '未到场时，比赛由球队自动完成。',
  '赛季结束后，奖励通过邮件发放。',
];

/**
 * isOfClubs decides three things: the btn_champion corner, the wording of the hint and the hidden
 * member line. For managers the member line is simply false in the child list. The extra children
 * come last, after the sign and enter panels.
 */
const entry = (name: string, view: string, isOfClubs: boolean, ...children: Child[]) =>
  entryScreen(
    name,
    {
      view,
      title: '跨服联赛',
      tone: 'blue',
      background: 'stadium',
      corners: ['btn_reward', 'btn_result', ...(isOfClubs ? ['btn_champion'] : [])],
      rules: RULES,
    },
    signPanel(
      line(
        'label_hint',
        isOfClubs ? '由队长或副队长为俱乐部报名' : '与其他区服的经理一较高下',
        [0, STEP_Y - 82],
        560,
        23,
      ),
    ),
    enterPanel('enter', '进入联赛'),
    isOfClubs && line('label_member', '', [0, STEP_Y - 4], 400, 34, { style: 'gold', hidden: true }),
    ...children,
  );

const rest = restNote('sprite_sleep', '联赛休赛中', STEP_Y - 34);
const end = restNote('end', '总决赛已落幕', STEP_Y - 34, 'label_end');
/**
 * The ball's size follows the shield's: a side of 280 gives a ball of 117.6, and 400 gives 168.
 */
const crest = (side: number) => [
  trophy('shield', 130, side),
  sprite('ball', 'ui/prize/soccer-ball', { at: [0, 140], size: [0.42 * side, 0.42 * side] }),
];

export const prefabs = byName(
  entry('prefab_kfmatch_enter', 'KFEnter', true, crest(280), seasonRibbon('blue'), twoServers(), rest),
  entry('prefab_kfmatch_enter2', 'KFEnter2', false, crest(400), seasonRibbon('blue'), rest),
  entry(
    'prefab_kfmatch_finalenter',
    'KFEnterFinals',
    true,
    trophy('trophy', 110, 300),
    seasonRibbon('yellow', '总决赛'),
    fourServers('team', 'team'),
    end,
  ),
);
