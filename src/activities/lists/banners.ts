import { ActivityManager } from '../../common/activity/ActivityManager';
import type { NormalActivity } from '../../common/activity/NormalActivity';
import { isSummerGiftDue } from '../../common/activity/summerGift';
import { view } from '../../common/goto/openers';
import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import { popMgr } from '../../core/view/popup/popMgr';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { ActivityId as Id } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import { UI } from '../../names/UI';

/** The way into an activity from a list. */
export interface Banner {
  /** Path and module of its picture; none where there is none to choose. */
  picture(): [path: string, module: string] | undefined;
  open(): unknown;
  /** What lights its red dot besides its own tip. */
  alsoLit?(activity: NormalActivity): boolean;
  /** What must hold for its own tip to light it. */
  onlyLit?(activity: NormalActivity): boolean;
}

const CLAIMED = 2;
const SIGN_PICTURES = ['sevenday', 'sevenday2', 'sevenday3'];

const listed = (name: string | undefined): [string, string] | undefined =>
  name ? [`sprite_list_${name}/spriteFrame`, GameModule.Activity_List] : undefined;

const everyday = (name: string, open: Banner['open'], alsoLit?: Banner['alsoLit']): Banner => ({
  picture: () => listed(name),
  open,
  alsoLit,
});

/** The banners of the list of activities. */
export const activityConfig: Partial<Record<Id, Banner>> = {
  [Id.Collection]: everyday('jijie', view('prefab_collection', GameModule.Activity_Collection)),
  [Id.Sign]: {
    picture: () => listed(SIGN_PICTURES[User.Instance.gameSeason - 1]),
    open: view('prefab_sign', GameModule.Activity_Sign),
  },
  [Id.Supply]: everyday('supply', view(UI.activity_supply, GameModule.Activity_Supply)),
  [Id.Moren]: everyday('moren', view(UI.activity_moren, GameModule.Activity_Moren)),
  [Id.SevenRush]: everyday('sevenrush', view(UI.activity_sevenrush, GameModule.Activity_SevenRush)),
  [Id.DailyGift]: everyday('dailygift', view(UI.activity_dailygift, GameModule.Activity_DailyGift), () =>
    ActivityManager.Instance.getActivityTip(Id.EquipSupply),
  ),
  [Id.AccumulateCharge]: everyday(
    'accumulatecharge',
    view(UI.activity_accumulatecharge, GameModule.Activity_AccumulateCharge, Id.AccumulateCharge),
  ),
  [Id.LeiChong]: everyday('leichong', () =>
    popMgr.Instance.addPopup(
      popType.leichong,
      popWeight.LeiChong,
      view(UI.activity_leichong, GameModule.Activity_LeiChong),
    ),
  ),
  [Id.OverLord]: everyday('overlord', view('prefab_overlord', GameModule.OverLord)),
  [Id.HaoLi]: everyday('haoli', view('prefab_haoli', GameModule.Activity_haoli)),
  [Id.DailyCharge]: everyday('dailycharge', view(UI.activity_dailycharge, GameModule.Activity_DailyCharge)),
  [Id.WeekCharge]: everyday(
    'weekcharge',
    view(UI.activity_weekcharge, GameModule.Activity_WeekCharge),
    activity => activity.getDailyOpen() && activity.data.bigRewardState !== CLAIMED,
  ),
};

/** A banner whose picture and window lie in one module. */
const themed =
  (module: string) =>
  (pic: string, path: string, ...args: unknown[]): Banner => ({
    picture: () => [`list/${pic}/spriteFrame`, module],
    open: view(path, module, ...args),
  });

const newYear = themed(GameModule.Activity_Yuandan);
const valentine = themed(GameModule.Activity_Valentine);
const spring = themed(GameModule.Activity_Spring);
const women = themed(GameModule.Activity_Women);
const summer = (pic: string, path: string, ...args: unknown[]) =>
  themed(GameModule.Activity_DLS)(`sprite_banner_${pic}`, path, ...args);

/** By the `style` of its entry. */
const VALENTINE_PACKS = ['charge/prefab_valentine_charge', 'charge/prefab_valentine_charge_new'];

function openValentinePack(): void {
  const path = VALENTINE_PACKS[ActivityManager.Instance.getActivity(Id.ValentinePack)?.data.style ?? -1];
  if (path) void gcore.uiMgr.openUI(path, GameModule.Activity_Valentine);
}

/** The banners of the festivals' lists. */
export const activityConfigMap: Partial<Record<Id, Banner>> = {
  [Id.yuandan_charge]: newYear('sprite_charge', 'charge/prefab_yuandan_accumulatecharge'),
  [Id.yuandan_gift]: newYear('sprite_gift', 'gift/prefab_yuandan_gift'),
  [Id.yuandan_login]: newYear('sprite_logion', 'login/prefab_yuandan_login'),
  [Id.ValentineCollect]: valentine('collect', 'upstar/prefab_valentine_upstar'),
  [Id.ValentinePack]: { ...valentine('pack', ''), open: openValentinePack },
  [Id.ValentineSendGift]: { ...valentine('gift', 'gift/prefab_valentine'), onlyLit: ({ dailyOpen }) => dailyOpen },
  [Id.CNYSign]: spring('login', 'sign/prefab_CNYSign'),
  [Id.CNYshop]: spring('shop', 'shop/prefab_CNYShop'),
  [Id.CNYbianPao]: spring('bianpao', 'bianpao/prefab_tianma'),
  [Id.CNYbaiNian]: spring('pack', 'bainian/prefab_CNYbainian'),
  [Id.Cloth]: { ...spring('cloth', ''), open: view('prefab_act_cloth', GameModule.Activity_cloth) },
  [Id.WomenCharge]: women('pack', 'charge/prefab_women_charge'),
  [Id.WomenLeiChong]: women('leichong', 'leichong/prefab_women_accumulatecharge'),
  [Id.WomenMember]: women('star', 'upstar/prefab_women_upstar'),
  [Id.WomenLogin]: women('login', 'login/prefab_women_login'),
  [Id.Empress]: themed(GameModule.Activity_Empress)('shake_woman', 'prefab_empressOrder'),
  [Id.DLS_ZhaoCha]: summer('zhaocha', 'zhaocha/prefab_dls_zhaocha'),
  [Id.DLS_Pass]: summer('shouce', 'dls_pass/prefab_dlspass', Id.DLS_Pass),
  [Id.DLS_Shop]: summer('shop', 'shop/prefab_dlsshop', Id.DLS_Shop),
  [Id.DLS_JDSS]: summer('jdss', 'jdss/prefab_dls_jdss'),
  [Id.DLS_Guess]: summer('guess', 'jingcai/prefab_dlsjingcai', Id.DLS_Guess),
  [Id.DLS_ZSWD]: summer('zhyx', 'zhyx/prefab_dls_zhyx'),
  [Id.DLS_Charge]: {
    ...summer('charge', ''),
    open: view(UI.activity_accumulatecharge, GameModule.Activity_AccumulateCharge, Id.DLS_Charge),
  },
  [Id.DLS_SummerGift]: { ...summer('summergift', 'summergift/prefab_summergift'), alsoLit: isSummerGiftDue },
};

/** Fills a `bannerCell` of the kit, and names it after its activity. */
export function fillBanner(list: BaseView, cell: Node, id: Id, banner: Banner, onOpened?: () => void): void {
  const activity = ActivityManager.Instance.getActivity(id);
  const picture = banner.picture();
  const isLit = activity && ((activity.tip && (banner.onlyLit?.(activity) ?? true)) || banner.alsoLit?.(activity));
  cell.name = `banner${id}`;
  if (picture) list.setSpriteNode(cell.find('sprite_bg'), ...picture);
  else setShown(cell.find('sprite_bg'), false);
  setShown(cell.find('sprite_tip'), !!isLit);
  list.onClickNode(cell, () => {
    banner.open();
    onOpened?.();
  });
}
