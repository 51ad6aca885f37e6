import { SkinConst } from '../names/avatar';
import type { FuncId } from '../names/FuncId';
import type { OfferedPack } from './records/activities/OfferedPack';
import type { FunctionRecord } from './records/FunctionRecord';
import type { CampaignWindow } from './records/PlayerUpdate';
import type { ChatPayload } from './records/society/ChatPayload';
import type { FriendRequest } from './records/society/FriendEntry';
import type { UnionRecord } from './records/society/UnionRecord';
import type { TaskData } from './records/TaskRecord';
import type { Tips } from './records/Tips';

/** Up to here the campaign follows the tutorial's script, and the town itself writes `armyId`. */
export const LAST_SCRIPTED_STAGE = 5;

/** The big step of a player who is through with the main guide. */
export const GUIDE_FINISHED = 'Finish';

/** A rise of strength that is still to be shown. */
export interface PowerRise {
  oldBattle: number;
  addBattle: number;
}

/** A box that is to drop in the street. */
export interface StreetBox {
  type: number;
  dropType: number;
  num: number;
}

/**
 * All that the client knows of its player. Data only: what is done with it is in the parts of `User`. A field without a value
 * here is absent until the player record has come.
 */
export class PlayerState {
  // Who plays, and where
  userId!: string;
  playerId!: string;
  playerName!: string;
  serverId!: string;
  serverName!: string;
  /** Seconds, as `createTime`. */
  serverOpenTime!: number;
  createTime!: number;
  payGoodsId!: string;
  /** Channel of the account. */
  yx!: string;
  ip!: string;
  /** Region of `ip`; often empty. */
  location!: string;
  /** Provinces of addresses that were asked for. */
  ipMap = new Map<string, string>();
  alipaySource!: string;
  /** This login needed no player: the host's account was taken. */
  autoLogin = false;
  /** From the host's start options. */
  gameCenterBackFlow?: unknown;

  // Progress
  vipLv!: number;
  playerLv!: number;
  playerExp!: number;
  playerNextExp!: number;
  playerLimitExp!: number;
  /** Strength of the squad. */
  playerBattlePoint!: number;
  /** The campaign stage that comes next. */
  armyId!: number;
  leagueTimes!: number;
  leagueMaxTimes!: number;
  /** Seconds until the next league match; 0 when it can be played. */
  leagueCd!: number;
  leagueCdTaskId?: number;
  ability!: number;
  zanMax!: number;
  gameSeason!: number;
  dlcVersion!: number;

  // Currencies and tickets
  gold!: number;
  diam!: number;
  energy!: number;
  maxEnergy!: number;
  coachexp!: number;
  memberExp!: number;
  payPoint!: number;
  limitPayPoint = 0;
  brick!: number;
  kfCoin!: number;
  clubCoin!: number;
  zan!: number;
  redItemNum!: number;
  yellowItemNum!: number;
  purpleItemNum!: number;
  fifaPoint!: number;
  fifaContribution!: number;
  fifaChestPoint!: number;
  maxfifaChestPoint!: number;
  fifaArenaPoint = 0;
  pipeiPoint!: number;
  drawNum!: number;
  greatDrawNum = 0;
  succSign = 0;
  fireCracker = 0;
  tangyuan = 0;
  wuyichuanpiao = 0;

  // Looks
  clubName!: string;
  playerRole = '';
  badage!: string;
  badageStar!: number;
  avatar = '';
  hair = '';
  face = '';
  cloth = '';
  pant = '';
  skinColor: string = SkinConst.flesh;
  ride = '';
  pet1 = '';
  pet2 = '';
  pet3 = '';
  suit = '';
  userStreetAvatar!: string;
  battleBg!: string;
  /** Where the player last stood in the plaza. */
  unionPos!: { x: number; y: number; z: number };
  unionData?: UnionRecord;

  // What the server switches on for this login
  /** Other than 0, names and notices can't be edited. */
  riskControlMode!: number;
  /** Shown to a store's reviewers: without the activities' buttons. */
  reviewModel!: boolean;
  /** "1" for the store-review edition of the goods. */
  reviewMode = '';
  /** Some characters and texts are shown as others. */
  copyRight!: boolean;
  /** One of `PayState`. */
  payEnable!: number;
  canDeletePlayer = false;
  hasCoffeeRoom!: boolean;
  hasFcMatchRoom!: boolean;
  cpWindows?: CampaignWindow[];

  // Tutorial, functions, tasks
  /** 1 for the alternative tutorial. */
  guideType!: number;
  hasFHLX!: boolean;
  guide!: string;
  branchGuide: string[] = [];
  triggerGuide: string[] = [];
  funcMap = new Map<FuncId, FunctionRecord>();
  taskData?: TaskData;
  /** The main task is to be loaded again once the player is back in the community or the campaign. */
  RefreshTask = false;
  /** Notes of the tutorial to itself. */
  tempData?: unknown;
  activityData?: unknown;

  // What the player is doing
  inBattle = false;
  /** A ladder match runs and has to be entered again. */
  inPipeiBattle = false;
  inRoleDialog = false;
  inRoleDialogId?: number;
  inPlayBattleAnim = false;
  lvUpdateInfo?: { oldLv: number; newLv: number };
  battleUpdateInfo?: PowerRise;
  /** As `battleUpdateInfo`, of one football player. */
  SinbattleUpdateInfo?: PowerRise;
  recordMatchUpInfo?: unknown;

  // Settings, "1" or "0"; days
  musicOpen!: string;
  audioEffectOpen!: string;
  highFrameOpen!: string;
  /** The day of the login, which does not change at midnight. */
  curDate!: string;
  /** Days since 1970 by the server's clock. */
  logDay!: number;
  dailyOpenFuncMap = new Map<FuncId, boolean>();

  // Red dots, by the id of what they are for
  TipsMap: Tips = {};
  MemberTipsMap = new Map<number, number>();
  CoachTipsMap = new Map<number, unknown>();
  MingRenTangTipsMap = new Map<number, unknown>();
  advertTipsMap = new Map<number, true>();
  cpRedTipsMap = new Map<string, unknown>();

  // Notices
  systeamDialogTip = false;
  selfDialogData: (ChatPayload & { isNew?: boolean })[] = [];
  newFriendData: FriendRequest[] = [];
  coffeeInviteMap = new Map<string, number>();
  coffeeBubble!: number;
  teamInviteMap = new Map<string, number>();
  teamBattleInviteNum!: number;
  /** The last invitation to the stage show. */
  llsTip?: { invite?: { flag: number } };
  isNeedShowGoodReview = false;
  popBagListInfo?: OfferedPack[];

  // What waits until the player is back in the town
  recordStreetBoxsArray: StreetBox[] = [];
  recordStreetDialog: { info: unknown; open: () => void }[] = [];
  recordFuncOpenIdMap = new Map<FuncId, unknown>();
  enterSheQuViewMap = new Map<string, unknown>();
}
