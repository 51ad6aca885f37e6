import { GameConst as G } from '../../../model/const/GameConst';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { masked, on, type StepPart, send, startMask, vec } from '../../engine/stepParts';
import { CARD, DIALOG, HUB, HUD, NAV, SQUAD, WINDOW } from '../../paths';
import {
  afterRewards,
  afterThat,
  announce,
  backToTown,
  closeWindows,
  coachSays,
  dimmed,
  end,
  explain,
  firstOf,
  handsOn,
  inCard,
  inHub,
  inSquad,
  late,
  look,
  press,
  pressFirstPlayer,
  pressHub,
  pressSquad,
  pressTown,
  say,
  urge,
  userSays,
  wait,
} from '../steps';

const offersClosed: StepPart = { closeBlackView: true };
const EQUIP_SHOP = `${WINDOW}/equipShopMain`;
const DRAWS = `${EQUIP_SHOP}/content/prefab_equipDrop/bg`;
const WEEK = `${WINDOW}/prefab_challengeEnter/content/prefab_week`;

export const BranchZhuangbei = {
  steps: [
    backToTown(send, offersClosed),
    handsOn(announce(FuncId.Equip, send, masked, offersClosed)),
    pressSquad(afterThat, send, startMask, offersClosed),
    pressFirstPlayer(inSquad, startMask),
    explain({ ui: `${CARD}/top/detail/equip`, head: 'user' }, 'text00114', 0, inCard, masked),
    userSays('text00115', 0, masked),
    press('点击关闭', `${CARD}/btn_close`),
    pressTown(),
    press('点击装备', `${HUD}/right_bot/btn_equip`),
    userSays('text00116', 0, on(Events.Event_Guide_Trigger_EnterEquipDrop), masked),
    press('抽取紫色装备', `${DRAWS}/purple/btn_dropNum`),
    press('抽取金色装备', `${DRAWS}/yellow/btn_dropNum`, afterRewards),
    userSays('text00117', 0, afterRewards),
    press('点击返回', `${EQUIP_SHOP}/btnBack`),
    pressHub(),
    press('点击挑战赛', `${HUB}/page1/btnChallenge`, inHub, masked),
    userSays('text00118', 0, on(Events.Event_Guide_Trigger_EnterChallengeEnter)),
    press('点击第一项挑战', `${WEEK}/scroll/view/content/btnCard1`, masked),
    userSays('text00119', 0, on(Events.Event_Guide_Trigger_EnterChallenge), masked),
    press('点击挑战', `${WEEK}/detail/prefab_weekDetail/window/tbview/view/content/prefab_lineNode/btn_fight`, masked),
  ],
};

export const BranchMingrentang = {
  steps: [
    backToTown(send),
    urge(late(1, `${HUD}/right_bot/btn_mrt`), 'text02120', 0, masked),
    coachSays('text02121', -200, on(Events.Event_Guide_Trigger_EnterActivityMRT), masked),
    press('点击返回', late(0.5, `${DIALOG}/prefab_activity_mingrentang/top/btn_back`), masked),
    press('点击球队', late(0.3, `${NAV}/btn_qiuyuan`), masked),
    press('点击名人堂', late(0.3, `${SQUAD}/ToggleGroup/Toggle8`), inSquad, masked),
    coachSays('text02122', 0, masked),
  ],
};

const VIDEOS = `${DIALOG}/prefab_skillvideo`;

export const BranchSkillVideo = {
  steps: [
    backToTown(send),
    closeWindows(send, masked),
    handsOn(announce(FuncId.SkillVideo, send)),
    wait('等待横幅', 2, send),
    press('点击球队', { ui: G.Guide_UI_TopNav_Role, lightSize: vec(10, 10, 1) }, send, masked),
    dimmed(coachSays('text00076', 50, on(Events.Event_Guide_Trigger_RoleShowRole), send, masked)),
    dimmed(coachSays('text00077', 50, send, masked)),
    press('点击球技交流', `${SQUAD}/btnGroup/btn_skillVideo`, send, masked),
    look(
      '高亮第一盘录像',
      firstOf(`${VIDEOS}/content/videoList/view/content`),
      on(Events.Event_Guide_Trigger_SkillVideoTable),
      send,
      masked,
    ),
    say('text00078', '', vec(0, 50), send, masked),
    coachSays('text00079', 50, send, masked),
    press('点击返回', `${VIDEOS}/btn_back`, send, masked),
    pressFirstPlayer(send, masked),
    look('高亮球技栏', `${CARD}/top/detail/btn_skillVideo`, inCard, send, masked),
    coachSays('text00080', 50, send, masked),
    end(send),
  ],
};

const JERSEYS = `${SQUAD}/btnGroup/btn_qiuyi`;
const FIRST_JERSEY = `${DIALOG}/prefab_clothTotalView/window/ItemList/view/content/0/sprite_cloth`;
const LEGEND = `${DIALOG}/prefab_clothchaunqiDetail/window/chuanqi`;
const REFINING = `${LEGEND}/content/prefab_clothqianghua`;

export const BranchChuanQiQiuYi = {
  steps: [
    announce(FuncId.ChuanQiQiuYi, masked),
    press('点击球衣', JERSEYS, startMask),
    press('点击传奇球衣', FIRST_JERSEY, on(Events.Event_Guide_Trigger_EnterCloth2), startMask),
    handsOn(coachSays('text18563', 100, on(Events.Event_Guide_Trigger_EnterClothChuanQi), masked)),
    press('点击解锁', `${LEGEND}/btn_all`, afterThat),
  ],
};

export const BranchChuanQiQiuYi2 = {
  steps: [
    coachSays('text18564', 120, on(Events.Event_Guide_Trigger_ChuanQiQiuYi), send, masked),
    explain(`${REFINING}/xiangqin`, 'text18565', 120, masked),
    explain(`${REFINING}/slider`, 'text18566', 120, masked),
    explain(`${REFINING}/fenzhi`, 'text18567', 120, masked),
    coachSays('text18568', 120, masked),
  ],
};

/** No guide of the list has it. */
export const BranchHaoma = {
  steps: [
    backToTown(send),
    handsOn(announce(FuncId.NumberSkill, masked)),
    pressSquad(afterThat, send, startMask),
    press('点击球衣', JERSEYS, inSquad, startMask),
    handsOn(userSays('text00046', 0, on(Events.Event_Guide_Trigger_EnterCloth), masked)),
    press('点击号码', FIRST_JERSEY, afterThat, startMask),
    userSays('text00047', -200, on(Events.Event_Guide_Trigger_EnterClothDetail), masked),
    userSays('text00048', -200, masked),
  ],
};
