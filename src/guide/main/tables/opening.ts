import { gcore } from '../../../core/gcore';
import { GameConst as G } from '../../../model/const/GameConst';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { GuideBattle } from '../../../names/match/battle';
import { CityPlayerAnim as Anim } from '../../../names/town';
import { COACH, on, unmasked, vec } from '../../engine/stepParts';
import { awaiting, coachSays, doing, explain, press, says, scene, town, until, userSays } from '../steps';
import {
  arrives,
  banner,
  breakWall,
  coachFollows,
  type Extra,
  errand,
  finishTask,
  fixGoal,
  goTo,
  leaves,
  meet,
  place,
  placeUser,
  playMatch,
  showWay,
  turnToCoach,
  walkUser,
} from './errands';
import { aroundMatch, trainBestPlayer } from './parts';

/** Before the pitch, clear of the match sign. */
const TOUCHLINE: [number, number] = [60, 110];
const BROTHERS: Extra[] = [
  ['nubrik', 296, 300, 'left'],
  ['sevtan', 0, 304, 'right'],
];
const CAPTAIN: Extra = ['hesmar', -90, 130, 'right'];

const theGround = [
  errand({
    task: 1001,
    at: [-260, 100],
    steps: [
      banner(1, 'story.chapter1'),
      userSays('story.arrive1', Anim.user_yiwen_idle),
      coachSays('story.arrive2'),
      userSays('story.arrive3', Anim.jingya),
      coachSays('story.arrive4', Anim.talk),
      coachFollows(),
      scene('指向杂草', 1),
      town('演示摇杆', G.MainView_Func_ShowHand, {}, unmasked),
      town('显示任务栏', G.MainView_Func_ShowCityUI, {}, unmasked),
      town('割草', G.MainView_Func_Finish_GeCao, {}, on(Events.Event_Guide_Finish_GeCao), { startMask: false }),
      finishTask(),
    ],
  }),
  errand({
    task: 1002,
    at: [-48, 82],
    steps: [...meet(-48, 82), scene('割草之后', 4), ...showWay(1002), fixGoal('left'), finishTask()],
  }),
  errand({
    task: 1003,
    at: [-900, 120],
    steps: [...showWay(1003), fixGoal('right'), finishTask()],
  }),
  errand({
    task: 1004,
    at: [400, 110],
    steps: [turnToCoach(), coachSays('story.wall1'), ...showWay(1004), breakWall('wall3'), finishTask()],
  }),
  errand({
    task: 1005,
    at: [-1900, 120],
    steps: [
      turnToCoach(),
      coachSays('story.shop'),
      ...showWay(1005),
      town(
        '建球迷商店',
        G.MainView_Func_fix_fanShop,
        {},
        on(Events.Event_Guide_execute_FixFanShop),
        unmasked,
        until(G.MainView_Func_Building_Contact_Finish, 'house1'),
      ),
      ...meet(1640, 130),
      finishTask(),
    ],
  }),
  errand({
    task: 1006,
    at: [1640, 130],
    steps: [
      coachSays('story.speaker'),
      ...goTo(1006),
      ...meet(1900, 170, 'left'),
      town('打开喇叭', G.MainView_Func_PlaySpeaker),
      town('喇叭广播', G.MainView_Func_PlaySpeaker_Dialog, {}, until(G.MainView_Func_PlaySpeaker_Dialog_Finish)),
      town('足球飞过', G.MainView_Func_Special, { special: 'FootballEffect' }),
      arrives(['voridudi', 1350, 130, 'right'], 1750, 170),
      says('voridudi', 'story.kid1', Anim.jianxiao),
      leaves('voridudi', 320, 310),
      finishTask(),
    ],
  }),
  errand({
    task: 1007,
    at: [700, 110],
    cast: [['voridudi', 320, 310, 'left']],
    steps: aroundMatch(GuideBattle.partice, {
      before: [coachSays('story.firstMatch'), town('比赛标志', G.MainView_Func_enterBattleShow), ...showWay(1007)],
      play: [playMatch()],
      after: [
        ...meet(...TOUCHLINE, 'left'),
        place('voridudi', -80, 130, 'right'),
        says('voridudi', 'story.kid2', Anim.kaixin_idle),
        leaves('voridudi', -814, 378),
        finishTask(),
      ],
    }),
  }),
];

const theTeam = [
  errand({
    task: 2001,
    at: TOUCHLINE,
    steps: [
      banner(2, 'story.chapter2'),
      coachSays('story.noise'),
      ...goTo(2001),
      walkUser(-2290, 230),
      scene('两兄弟', 6),
      finishTask(),
    ],
  }),
  errand({
    task: 2002,
    at: [-500, 110],
    cast: BROTHERS,
    steps: aroundMatch(GuideBattle.skill, {
      before: [turnToCoach(), coachSays('story.brothers1'), ...showWay(2002)],
      play: [playMatch()],
      after: [
        ...meet(...TOUCHLINE, 'left'),
        place('nubrik', -60, 180, 'right'),
        place('sevtan', -120, 70, 'right'),
        says('nubrik', 'story.brothers2', Anim.nanshou),
        userSays('story.brothers3', Anim.kaixin_idle),
        says('sevtan', 'story.brothers4', Anim.kaixin_idle),
        town(
          '两兄弟入队',
          G.MainView_Func_GetRole_sevtan_nubrik,
          {},
          unmasked,
          until(G.MainView_Func_GetRole_sevtan_nubrik_Finish),
        ),
        leaves('nubrik', -849, 485),
        leaves('sevtan', -697, 325),
        finishTask(),
      ],
    }),
  }),
  errand({
    task: 2003,
    at: TOUCHLINE,
    steps: [coachSays('story.wall2'), ...showWay(2003), breakWall('wall2'), finishTask()],
  }),
  errand({
    task: 2004,
    at: [-2300, 130],
    steps: [
      ...meet(-2300, 130, 'left'),
      arrives(['hesmar', -2800, 130, 'right'], -2450, 130),
      says('hesmar', 'story.captain1', Anim.angry_idle),
      userSays('story.captain2'),
      town('对手先走', G.MainView_Func_NpcMove, { npc: 'hesmar', target: vec(CAPTAIN[1], CAPTAIN[2]), duration: 3 }),
      ...showWay(2004),
      playMatch(),
    ],
  }),
  errand({
    task: 2004,
    at: TOUCHLINE,
    cast: [CAPTAIN],
    steps: [
      ...meet(...TOUCHLINE, 'left'),
      place(...CAPTAIN),
      says('hesmar', 'story.captain3', Anim.jianxiao),
      coachSays('story.train1'),
      ...trainBestPlayer(),
      press('回到社区', G.Guide_UI_TopNav_Shequ),
    ],
  }),
  errand({
    task: 2004,
    at: TOUCHLINE,
    cast: [CAPTAIN],
    steps: aroundMatch(GuideBattle.upLevel, {
      before: [
        coachSays('story.train2'),
        doing('再战', (done, timers) => {
          User.Instance.tempData = 'loseBattle';
          timers.when(() => !gcore.uiMgr.getCurPanel(), done);
        }),
        ...showWay(2004),
      ],
      play: [playMatch()],
      after: [
        ...meet(...TOUCHLINE, 'left'),
        says('hesmar', 'story.captain4', Anim.nanshou),
        leaves('hesmar', -691, 489),
        finishTask(),
      ],
    }),
  }),
  errand({
    task: 2005,
    at: TOUCHLINE,
    steps: [coachSays('story.kitchen'), ...showWay(2005), scene('建餐厅', 7), finishTask()],
  }),
  errand({
    task: 2008,
    at: [-2200, 130],
    steps: [
      ...meet(-2220, 130, 'left'),
      place('folmet', -2400, 210, 'right'),
      place('pirwalt', -2350, 90, 'right'),
      scene('第一份盒饭', 8),
      says('folmet', 'story.cooks', Anim.work_idle),
      town(
        '大厨入队',
        G.MainView_Func_GetRole_pirwalt_folmet,
        {},
        unmasked,
        until(G.MainView_Func_GetRole_pirwalt_folmet_Finish),
      ),
      finishTask(),
    ],
  }),
];

const theTrip = [
  errand({
    task: 3001,
    at: [-2260, 200],
    steps: aroundMatch(GuideBattle.countrySide, {
      before: [...meet(-2260, 200, 'left'), scene('乡村球队', 9), ...showWay(3001)],
      play: [playMatch()],
      after: [...meet(150, 150), scene('约战客场', 10), finishTask()],
    }),
  }),
  errand({
    task: 3002,
    at: [150, 150],
    steps: [scene('街坊庆祝', 11), scene('捡快递', 12), turnToCoach(), coachSays('story.parcels'), finishTask()],
  }),
  errand({
    task: 3004,
    at: [150, 150],
    steps: [turnToCoach(), coachSays('story.station1'), ...showWay(3004), breakWall('wall1'), finishTask()],
  }),
  errand({
    task: 3005,
    at: [-2760, 110],
    steps: [...meet(-2760, 110), coachSays('story.station2'), ...showWay(3005), scene('建车站', 14), finishTask()],
  }),
  errand({
    task: 3006,
    at: [-2880, 170],
    steps: [
      ...meet(-2880, 170),
      userSays('story.ride1', Anim.user_yiwen_idle),
      coachSays('story.ride2'),
      scene('买车', 15),
      finishTask(),
    ],
  }),
  errand({
    task: 3007,
    at: [-2880, 170],
    steps: aroundMatch(GuideBattle.guestFight, {
      before: [
        coachSays('story.ride3'),
        town(
          '教练取车',
          G.MainView_Func_NpcMove,
          { npc: COACH, target: vec(-2350, 110), scale: vec(1, 1, 1), hide: true },
          until(G.MainView_Func_NpcMove_Finish),
        ),
      ],
      play: [placeUser(-2810, 170, 'left'), scene('出发', 16), awaiting('客场比赛', G.Guide_Battle_Finish)],
      after: [
        scene('凯旋', 17),
        placeUser(-228, 107, 'right'),
        explain('story.name'),
        scene('取名', 18),
        scene('散场', 21),
        finishTask(),
      ],
    }),
  }),
];

/** From the overgrown ground to the first away match, one big step for each thing to do. */
export const opening = [...theGround, ...theTeam, ...theTrip];
