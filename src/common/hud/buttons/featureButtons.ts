import { Config } from '../../../core/config/Config';
import { Platform } from '../../../core/config/Platform';
import { setShown } from '../../../core/view/widgets';
import { User } from '../../../model/User';
import { ActivityId } from '../../../names/activities/ActivityId';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { AdType } from '../../../names/hosts/AdType';
import { EQUIP_DRAW_TAB } from '../../../names/squad/equip';
import { canDrawTen, hasTransportDot } from '../../bars/dots';
import { enterClub } from '../../goto/enterClub';
import { panel, view } from '../../goto/openers';
import { CommonUtil } from '../../ui/CommonUtil';
import { FOLDED_GROUP, type HudButton, Rack } from './HudButton';
import { hasGameClubDot } from './hostDots';
import { both, either, hasAdvert, hasTip, isHost, isOpen, runs, told } from './rules';

const PACKS_TAB = 2;

const guarded = (id: FuncId, open: () => unknown) => () => CommonUtil.clickFuncBtn(id, open);

const hasFinishedTask = told('achievementTask.hasFinishTask', 'dailyTask.hasFinishTask', 'weekTask.hasFinishTask');
const hasAppointNews = told('appoint', 'appoint.hasInviteTips');
const isDouyin = isHost(Platform.Douyin);
const isAlipayPhone = both(isHost(Platform.Ali), () => !Config.Instance.isAliPcPlatform);

function hasChatNews(): boolean {
  const { social, systeamDialogTip, newFriendData } = User.Instance;
  return Boolean(social?.hasNewFriendMsg() || social?.hasNewStrangerMsg() || systeamDialogTip || newFriendData.length);
}

/** The ways into the lasting features. */
export const featureButtons: readonly HudButton[] = [
  {
    path: 'left_bot/btn_club',
    shown: isOpen(FuncId.UnionTeam),
    dot: told('clubApply.hasApplyTips', 'clubTask.hasTaskTips', 'clubRent.hasRentTips', 'clubInvite'),
    open: () => enterClub(),
  },
  {
    path: 'left_bot/btn_shop',
    dot: either(
      told('dailyShop.freeItemTips', 'dailyShop.refreshTips'),
      hasTransportDot,
      hasAdvert(AdType.Shop_refresh),
    ),
    open: panel('Shop', GameModule.Shop),
  },
  { path: 'left_bot/btn_arrow_open', dot: either(hasFinishedTask, hasAppointNews) },
  {
    path: `${FOLDED_GROUP}/btn_rank`,
    shown: isOpen(FuncId.Rank),
    open: guarded(FuncId.Rank, panel('prefab_rank', GameModule.Rank)),
  },
  {
    path: `${FOLDED_GROUP}/btn_achieve`,
    shown: isOpen(FuncId.DailyTask),
    dot: hasFinishedTask,
    open: guarded(FuncId.Achievement, panel('prefab_task', GameModule.Task)),
  },
  {
    path: `${FOLDED_GROUP}/btn_appoint`,
    shown: isOpen(FuncId.Appoint),
    dot: hasAppointNews,
    open: panel('prefab_appoint', GameModule.Appoint),
  },
  {
    path: `${FOLDED_GROUP}/btn_membergroup`,
    shown: isOpen(FuncId.MemberGroup),
    dot: told('memberCombination'),
    open: view('prefab_memberGroup', GameModule.MemberGroup),
  },
  {
    path: 'right_bot/btn_drop',
    shown: isOpen(FuncId.Drop),
    dot: either(
      hasTip(ActivityId.chongxing_jiji, ActivityId.chongxing_dama, ActivityId.chongxing_wangzi, ActivityId.LianGou),
      () => canDrawTen('cardShop'),
      told('cardShop.freeTips', 'cardShopMemberType'),
      hasAdvert(AdType.Draw),
    ),
    open: panel('prefab_drop', GameModule.Drop),
  },
  {
    path: 'right_bot/btn_bag',
    shown: isOpen(FuncId.Bag),
    dot: told('mergePiece', 'useProp'),
    open: guarded(FuncId.Bag, panel('prefab_bag', GameModule.Bag)),
  },
  {
    path: 'right_bot/btn_equip',
    shown: isOpen(FuncId.EquipDrop, FuncId.EquipForge),
    dot: either(told('equipShop', 'mergeEquip.autoMergeEquip'), hasAdvert(AdType.Equip_shop_huang)),
    open: panel('equipShop/equipShopMain', GameModule.Equip, EQUIP_DRAW_TAB),
  },
  {
    path: 'right_bot/btn_mrt',
    shown: isOpen(FuncId.MingRenTang),
    dot: either(
      hasTip(ActivityId.mrt_card, ActivityId.mrt_gift),
      () => canDrawTen('greatCardShop'),
      told('greatCardShop.hasShopTips', 'greatCardShop.hasCallTips'),
    ),
    open: view('prefab_activity_mingrentang', GameModule.Activity_Mingrentang),
  },
  { path: 'right_bot/btn_huache', open: view('prefab_huache', GameModule.Huache) },
  {
    path: `${Rack.right}/btn_vip`,
    shown: isOpen(FuncId.Vip),
    dot: told('vip', 'vipTask.hasFinishTask'),
    open: panel('prefab_Vip', GameModule.Vip),
  },
  {
    path: `${Rack.right}/btn_goldshop`,
    shown: isOpen(FuncId.GoldShop),
    dot: either(told('brickShop'), hasTip(ActivityId.jinzhuanjijin)),
    open: panel('GoldShop', GameModule.GoldShop),
  },
  {
    path: `${Rack.right}/btn_pay`,
    shown: isOpen(FuncId.Pay),
    dot: either(
      told('packShopBuy'),
      hasTip(ActivityId.Tequan),
      both(hasTip(ActivityId.weekcard), isOpen(FuncId.WeekCard)),
    ),
    open: panel('prefab_pay', GameModule.Pay, PACKS_TAB),
  },
  {
    path: `${Rack.right}/btn_gameclub`,
    shown: both(either(isDouyin, isAlipayPhone), isOpen(FuncId.DailyTask)),
    dot: hasGameClubDot,
    open: view('prefab_gameclub', GameModule.GameClub),
    dress: node => {
      setShown(node.find('sprite_btn_douyin'), isDouyin());
      setShown(node.find('sprite_btn'), !isDouyin());
    },
  },
  {
    path: `${Rack.right}/btn_question`,
    shown: isOpen(FuncId.Question),
    open: view('prefab_question', GameModule.Question, 'dialog'),
  },
  { path: 'mid_bot/dialog', shown: isOpen(FuncId.Socail), dot: either(told('mail'), hasChatNews) },
  { path: 'mid_bot/dialog/btn_open', open: view('socialize', GameModule.Socialize, 'dialog') },
];

/** Small signs on buttons, each with the rule that shows it. */
export const marks: readonly HudButton[] = [
  { path: 'right_bot/btn_mrt/sprite_activitying', shown: runs(ActivityId.mrt_card) },
  {
    path: 'mid_bot/dialog/sprite_tip_team',
    shown: both(isOpen(FuncId.TeamBattle), () => User.Instance.social?.hasNewTeamMsg ?? false),
  },
];
