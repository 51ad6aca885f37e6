/*
 * Maps the word of a goto entry to the step that carries out the jump, with one table for bare
 * words and one for words with arguments. The entries are composed from small steps: a guard,
 * where there is one, stands outermost, and the steps inside it close dialogs and open the target.
 * The tables are built once, when the module loads, and their steps run anew for each jump.
 * Whatever depends on the player's current state must therefore be read inside the function that
 * receives the jump.
 */
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { SquadPlace } from '../../model/records/squad/SquadPlace';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { EQUIP_DRAW_TAB, equipForge } from '../../names/squad/equip';
import { UI } from '../../names/UI';
import { Actions, Network } from '../../net/Network';
import { runningCoachEdition } from '../activity/coachEditions';
import { TipManager } from '../tips/TipManager';
import { toast } from '../tips/toast';
import { ClubPage, enterClub } from './enterClub';
import { panel, view } from './openers';
import { closeDialogs, go, ifOpen, ifRunning, inTurn, leave, type Step, toTown, viewThenLeave } from './steps';

const HALL_OF_FAME_LINE = 8;
const PayTab = { packs: 2, monthCard: 3, weekCard: 4 };
const TIME_LIMITED_PACKS = 4;
const TRANSPORT_TAB = 0;

const campaign = view('prefab_mission', GameModule.Mission);
/**
 * Stands in both tables, so arguments behind the word change nothing.
 */
const supply = viewThenLeave(UI.activity_supply, GameModule.Activity_Supply);
/**
 * This helper and the next ones bind their arguments while the tables are built; the panel itself
 * is asked for only when the step runs.
 */
const squad = (place?: SquadPlace) => panel('prefab_role', GameModule.Role, place);
const recharge = (...tabs: [tab?: number, packTab?: number]) => panel('prefab_pay', GameModule.Pay, ...tabs);
const rankedLadder = (openReward?: boolean) => panel('prefab_rankMain', GameModule.MatchRank, undefined, openReward);
const ladder = (tab?: 'shop') => panel('prefab_pipei', GameModule.Pipei, tab);
/**
 * Opens the same prefab as `EquipDrop`, but on the panel stack and under its own function id.
 */
const forge = (tab: number) => ifOpen(FuncId.EquipForge, go(panel('equipShop/equipShopMain', GameModule.Equip, tab)));
const coachEvent = (coachId?: string, mode?: string) =>
  view(UI.activity_coach, GameModule.Activity_Coach, coachId, mode);
/**
 * The running edition is looked up at each jump, not when the tables are built. With none found,
 * the check falls back to `ActivityId.Coach`.
 */
const ifCoachEvent =
  (step: Step): Step =>
  jump =>
    ifRunning(runningCoachEdition() ?? ActivityId.Coach, step)(jump);
/**
 * Unlike with `go`, the panel is asked for before the dialogs close, and the caller's `leave` is
 * not called.
 */
const plaza = (place?: { enter: string }) =>
  ifOpen(FuncId.Union, inTurn(panel(UI.union, GameModule.Union, place), closeDialogs));

const club = (page?: ClubPage) =>
  ifOpen(FuncId.UnionRent, jump =>
    enterClub({
      page,
      // Runs only once the server has confirmed a club. Without one the dialogs and the caller's
      // view stay as they are, and the player just sees a toast.
      before: () => closeDialogs(jump),
      // Follows the request for the screen directly, without waiting until the screen is there.
      after: () => leave(jump),
      withoutClub: () => toast('text00613'),
    }),
  );

/** Where an entry of one word leads. */
export const screens: Readonly<Record<string, Step>> = {
  Army: ifOpen(FuncId.Fuben, go(campaign)),
  Supply: supply,
  EventCoach: inTurn(closeDialogs, viewThenLeave(UI.activity_coach, GameModule.Activity_Coach)),
  WarOrder: inTurn(closeDialogs, toTown, view(UI.activity_warOrder, GameModule.Activity_WarOrder)),
  DailyTask: inTurn(closeDialogs, toTown, panel('prefab_task', GameModule.Task)),
  Drop: ifOpen(FuncId.Drop, go(panel('prefab_drop', GameModule.Drop))),
  Match: ifOpen(FuncId.League, go(panel(UI.match, GameModule.Match))),
  FaStreet: plaza(),
  Market: ifOpen(FuncId.Market, go(view('prefab_marketView', GameModule.Market))),
  Role: ifOpen(FuncId.Member, go(squad())),
  Role_MRT: inTurn(closeDialogs, squad({ changeShowType: true, line: HALL_OF_FAME_LINE })),
  Coach: ifOpen(FuncId.CoachGroup, go(view('prefab_coachFormat', GameModule.Coach))),
  WeekChallenge: ifOpen(FuncId.WeekChallenge, go(panel('prefab_challengeEnter', GameModule.BiSaiChallenge))),
  Delivery: ifOpen(FuncId.Delivery, go(panel('prefab_chest', GameModule.Chest))),
  DailyShop: ifOpen(FuncId.DailyShop, go(panel('Shop', GameModule.Shop))),
  Cook: ifOpen(FuncId.Cook, go(toTown)),
  Appoint: ifOpen(FuncId.Appoint, go(panel('prefab_appoint', GameModule.Appoint))),
  UnionMember: club(ClubPage.rentals),
  FaUnion: club(),
  FaUnionTask: club(ClubPage.tasks),
  FaQualifying: ifOpen(FuncId.MatchRank, go(rankedLadder())),
  FaQualifyingTask: ifOpen(FuncId.MatchRank, go(rankedLadder(true))),
  PVPMatchShop: ifOpen(FuncId.Pipei, go(ladder('shop'))),
  PVPMatch: ifOpen(FuncId.Pipei, go(ladder())),
  NumberSkill: ifOpen(FuncId.NumberSkill, go(squad({ gotoStr: 'NumberSkill' }))),
  EquipDrop: ifOpen(FuncId.EquipDrop, go(view('equipShop/equipShopMain', GameModule.Equip, EQUIP_DRAW_TAB))),
  EquipBreak: forge(equipForge.break),
  EquipUpStar: forge(equipForge.star),
  EquipDecompose: forge(equipForge.decompose),
  ShopPack: ifOpen(FuncId.ShopPack, go(recharge(PayTab.packs))),
  TimelimitShop: ifOpen(FuncId.ShopPack, go(recharge(PayTab.packs, TIME_LIMITED_PACKS))),
  WeekCard: ifOpen(FuncId.WeekCard, go(recharge(PayTab.weekCard))),
  MonthCard: ifOpen(FuncId.Activity_PayCard, go(recharge(PayTab.monthCard))),
  Pay: inTurn(closeDialogs, recharge()),
  EventCoachPack: ifCoachEvent(inTurn(closeDialogs, coachEvent(undefined, 'gift'))),
  ArmyGroup: ifOpen(FuncId.TeamBattle, inTurn(closeDialogs, panel(UI.teambattle, GameModule.TeamBattle)), () =>
    gcore.uiMgr.toast(TipManager.Instance.getFuncOpenIntro(FuncId.TeamBattle)),
  ),
  TransportShop: go(panel('Shop', GameModule.Shop, TRANSPORT_TAB)),
  Vip: go(panel('prefab_Vip', GameModule.Vip)),
  Mingrentangdrop: ifOpen(FuncId.MingRenTang, go(view('prefab_activity_mingrentang', GameModule.Activity_Mingrentang))),
  DLSzhyx: go(view('zhyx/prefab_dls_zhyx', GameModule.Activity_DLS)),
  DLSJdss: go(view('jdss/prefab_dls_jdss', GameModule.Activity_DLS)),
  DLSPass: go(view('dls_pass/prefab_dlspass', GameModule.Activity_DLS, ActivityId.DLS_Pass)),
};

/** A stage that the player has reached opens by itself; for a later one the map does. */
const stage: Step = jump => {
  // The arguments "2", "5" and "37" give chapter 2, mission 5 and stage 37. With fewer than three,
  // `stageId` is undefined and the map opens.
  const [chapter, mission, stageId] = jump.args.map(text => Number.parseInt(text, 10));
  // The negated comparison also catches NaN, which comes from text that is no number: every
  // comparison with NaN is false, so the map opens. With an `armyId` of 40, stage 37 goes on to
  // its detail and stage 41 to the map.
  if (stageId === undefined || !(stageId <= User.Instance.armyId)) return inTurn(closeDialogs, campaign)(jump);
  // The open one stays: opened anew, it would lose the way back to a player's card.
  const { currPanel, getCurPanel } = gcore.uiMgr;
  // Index 1 is the stage id because the detail below is opened with chapter, stage, mission in
  // that order; a change there must be made here too. `go()` without steps still closes the
  // dialogs and what the caller shows.
  if (getCurPanel() === 'MissionDetail' && currPanel?.args[1] === stageId) return go()(jump);
  const detail = go(view('prefab_missionDetail', GameModule.Mission, chapter, stageId, mission, jump.extra));
  // The detail waits for the answer, and as `detail` includes the closing steps of `go`, the
  // dialogs and the caller's view stay until then as well.
  Network.Instance.send(Actions.getArmyInfo, () => detail(jump), stageId);
};

/**
 * Called during the jump, through `withArgument`, so it sees the panel that is current at that
 * moment. From elsewhere the plaza opens with the building as its `enter`; when the plaza is
 * already current, an event names the building instead of opening the panel again.
 */
const building = (enter: string): Step => {
  if (gcore.uiMgr.getCurPanel() !== 'Union') return plaza({ enter });
  // The dialogs first: a scene that closes puts the user before its door.
  return inTurn(closeDialogs, () => core.message.dispatchEvent(Events.Event_Guide_Union_Goto, enter));
};

/**
 * Puts off the making of a step until its argument is known. The first argument is taken as
 * present without a check, so such steps belong in the table for entries with arguments, not in
 * `screens`.
 */
const withArgument =
  (stepFor: (argument: string) => Step): Step =>
  jump =>
    stepFor(jump.args[0]!)(jump);

/** Where an entry leads that has arguments behind its word. */
export const screensWithArguments: Readonly<Record<string, Step>> = {
  Army: ifOpen(FuncId.Fuben, stage),
  Arena: ifOpen(
    FuncId.Arena,
    withArgument(tab => inTurn(closeDialogs, panel('prefab_arenaView', GameModule.Arena, undefined, tab))),
  ),
  EventCoach: ifCoachEvent(withArgument(coachId => coachEvent(coachId))),
  Union: withArgument(building),
  Socialize: withArgument(enter => view(UI.socialize, GameModule.Socialize, { enter })),
  Supply: supply,
};
