import { gcore } from '../../../../src/core/gcore';
import { popMgr } from '../../../../src/core/view/popup/popMgr';
import { BranchGuideManager } from '../../../../src/guide/branch/BranchGuideManager';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { pageHook } from '../../../../src/start/pageHook';
import type { Game } from '../Game';
import { START } from '../intoMatches';
import { IN_MATCH, SKIP } from '../match';
import { openScene } from '../plaza';
import { steerTo } from '../town';
import { type Aid, followBranch, tapAny } from './followBranch';

/** How a branch guide comes about in play. */
export interface Case {
  /** A guide, or a chain of them. */
  ids: string;
  /** Commands that bring a new club this far before it logs in. Without them, the veteran plays. */
  given?: string[];
  guideType?: number;
  /** A number of the veteran whose legend is ready to be crowned. */
  readyLegend?: number;
  /** What happens then: "gm …" stands for progress, all else is a path that the player presses. */
  steps?: string[];
  aids?: Aid[];
}

/** Guides that longer play-throughs come by, and the one for twenty stars: the campaign tells of no total above 19. */
export const MET_ELSEWHERE = {
  firstStages: '14 19 23 12 9 20 15 16 10 24 11 40 6 2 1'.split(' '),
  shorterTutorial: '19 55 58 56 57'.split(' '),
  journey: '42 43 44 45'.split(' '),
  never: ['17'],
};

const SQUAD = 'prefab_topnav/btn_qiuyuan';
const HUB = 'prefab_topnav/btn_bisai';
const LEAGUE = [HUB, 'prefab_bisaiEnter/pages/page1/btnMatch'];
const BACK = 'match/main/top/btn_back';
const CHALLENGE = 'match/main/top/btn_challenge';
const LEVEL_UP = 'prefab_commonRoleDetail/window/upLevel/btn_upLevel';
const JERSEYS = [SQUAD, 'prefab_role/btnGroup/btn_qiuyi'];
const TALKS = [
  'prefab_coachskill_window/btn_choose',
  'prefab_buffView/result/btnMatch',
  'prefab_buffView/choice/btnConfirm',
];
const GREETINGS = 4;
const STRONG = '球员满级满星';
const BRAZIL = ['level 55', 'street brazil'];

const reaching = (level: number, ...more: string[]) => ({
  given: [`level ${level - 1}`, ...more],
  steps: [`gm level ${level}`],
});
const stage = (id: number, ...more: string[]) => ({
  given: [`stage ${id}`, ...more],
  steps: [
    'prefab_topnav/btn_fuben',
    `prefab_mission/Mission/mission${id % 100}`,
    'prefab_missionDetail/bottom/btnGroup/btn_league',
  ],
});

/** Picks the first of each choice before a league match, and goes on. */
function talk(game: Game): void {
  tapAny(game, ['prefab_coachskill_window/choose1', 'prefab_buffView/choice/selectGroup/1']);
  tapAny(game, TALKS);
}

/** The coffee house's mentor has marked the counter. */
async function walkToCounter(game: Game): Promise<void> {
  const field = openScene();
  if (field && BranchGuideManager.Instance.running?.smallStep === 1)
    await steerTo(game, field, { x: -160, y: -460 }, -460);
}

export const cases: Case[] = [
  { ids: '3', ...reaching(10) },
  { ids: '5', ...reaching(15, STRONG) },
  { ids: '52', ...reaching(17) },
  { ids: '31', ...reaching(20), aids: ['prefab_enter/prefab_teamList/top/btn_back'] },
  { ids: '33', ...reaching(21) },
  { ids: '28 29', ...reaching(24), aids: [walkToCounter] },
  { ids: '30', ...reaching(25) },
  { ids: '36 37', ...reaching(26) },
  { ids: '38', ...reaching(27) },
  { ids: '51', given: ['level 35'] },
  { ids: '46', given: ['level 33', 'street brazil'], steps: ['gm level 34'] },
  { ids: '7', ...stage(305, 'level 12') },
  { ids: '88', ...stage(901, 'level 50'), aids: [START, ...IN_MATCH] },
  {
    ids: '21',
    given: ['level 30', 'tier 1', 'item icon_memberexp 900000'],
    steps: [SQUAD, 'prefab_role/btnGroup/btn_formation', 'prefab_embattle/mid/blue_4_9/upgrade', LEVEL_UP, LEVEL_UP],
    aids: ['prefab_itemBreakDetail/window/btn_close'],
  },
  { ids: '13', given: ['level 9'], steps: [...LEAGUE, CHALLENGE, START], aids: IN_MATCH },
  { ids: '48 35', given: BRAZIL, steps: [...LEAGUE, CHALLENGE, START], aids: [...IN_MATCH, talk] },
  { ids: '47', given: BRAZIL, steps: [...LEAGUE, CHALLENGE] },
  {
    ids: '25 26 27',
    given: ['level 12', STRONG],
    steps: [...LEAGUE, BACK, 'gm rounds 14', LEAGUE[1], 'prefab_matchReport/bg/sprite_report_contentBG/btn_enter'],
  },
  {
    ids: '34',
    given: ['level 19', STRONG],
    steps: [HUB, 'prefab_bisaiEnter/pages/page1/btnRank', 'prefab_rankMain/bg/match/btnMatch'],
    aids: [SKIP, ...IN_MATCH],
  },
  { ids: '41', given: ['level 50', 'stage 1101'] },
  { ids: '49', given: BRAZIL, steps: [SQUAD, 'prefab_topnav/btn_shequ'] },
  { ids: '39' },
  { ids: '53', steps: JERSEYS },
  {
    ids: '54',
    readyLegend: 4010,
    steps: [
      ...JERSEYS,
      'prefab_clothTotalView/window/ItemList/view/content/0/sprite_cloth',
      'prefab_clothchaunqiDetail/window/chuanqi/btn_all',
    ],
  },
  {
    ids: '32',
    steps: ['prefab_toparound/left_bot/btn_club'],
    aids: ['prefab_rent/top/btn_back', 'prefab_club/top/btn_back'],
  },
  { ids: '50', steps: [`gm activity ${ActivityId.SeasonResults}`, 'prefab_toparound/left_bot/btn_shop'] },
];

/** Closes the offers that greet a player, and does the steps of a case. */
export async function bringAbout(game: Game, { steps = [] }: Case): Promise<void> {
  for (let looks = 0; looks < GREETINGS && steps.length; looks++) {
    await game.advance(0.5);
    gcore.uiMgr.closeAllDialog();
    popMgr.Instance.clearPopWindow();
  }
  for (const step of steps) {
    await game.advance(1);
    if (step.startsWith('gm ')) pageHook.gm(step.slice(3));
    else await followBranch(game, () => tapAny(game, [step]));
  }
}
