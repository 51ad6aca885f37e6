import { ActivityId as Id } from '../../../names/activities/ActivityId';
import { GameModule } from '../../../names/GameModule';
import { isSummerGiftDue } from '../../activity/summerGift';
import { view } from '../../goto/openers';
import type { Rule } from './HudButton';
import { activity, both, either, hasTip } from './rules';

/** An activity that takes the next free place in the row. */
export interface SlotActivity {
  id: Id;
  /** A picture of `texture/func`. */
  icon: string;
  open: () => unknown;
  dot: Rule;
}

const SUMMER = [
  Id.DLS_ZhaoCha,
  Id.DLS_Pass,
  Id.DLS_Shop,
  Id.DLS_JDSS,
  Id.DLS_Guess,
  Id.DLS_ZSWD,
  Id.DLS_SummerGift,
  Id.DLS_Charge,
];
const VALENTINE = [Id.ValentineCollect, Id.Empress, Id.ValentineSendGift, Id.ValentinePack];
const WOMEN = [Id.WomenMember, Id.WomenCharge, Id.WomenLeiChong, Id.WomenLogin];

const hasValentineDot = either(
  hasTip(Id.ValentinePack, Id.ValentineCollect, Id.Empress),
  both(hasTip(Id.ValentineSendGift), () => activity(Id.ValentineSendGift)!.dailyOpen),
);

const slot = (id: Id, icon: string, open: () => unknown, dot = hasTip(id)): SlotActivity => ({ id, icon, open, dot });

/** Its window serves several activities, and is told which. */
const byId = (id: Id, icon: string, prefab: string, module: string) => slot(id, icon, view(prefab, module, id));

const tabs = (ids: Id[], ...first: Id[]) =>
  view('prefab_activity_common_list', GameModule.Activity_Common, ids, ...first);

/** In the order of their places. */
export const slotActivities: readonly SlotActivity[] = [
  slot(Id.DLS_Charge, 'sprite_activity_summer', tabs(SUMMER), either(hasTip(...SUMMER), isSummerGiftDue)),
  slot(
    Id.yuandan_charge,
    'sprite_activity_CNcharge',
    view('charge/prefab_yuandan_accumulatecharge', GameModule.Activity_Yuandan),
    hasTip(Id.yuandan_charge, Id.yuandan_gift, Id.yuandan_login),
  ),
  slot(Id.yuandan_gift, 'sprite_activity_chongwu', view('gift/prefab_yuandan_gift', GameModule.Activity_Yuandan)),
  slot(Id.ValentinePack, 'sprite_activity_valentine', tabs(VALENTINE), hasValentineDot),
  slot(
    Id.CNYbianPao,
    'sprite_activity_peaksummer',
    view('peaksummer/prefab_peaksummer', GameModule.Activity_Spring),
    hasTip(Id.CNYbianPao, Id.CNYSign),
  ),
  slot(Id.WomenCharge, 'sprite_activity_women', tabs(WOMEN, Id.WomenCharge), hasTip(...WOMEN)),
  slot(
    Id.BrazilPreActivity,
    'sprite_activity_brazilpre',
    view('activity_brazilpre/prefab_brazilpre', GameModule.Drop),
    hasTip(Id.BrazilPreActivity, Id.BrazilLianGouGift),
  ),
  slot(
    Id.JustarPreActivity,
    'sprite_activity_justarpre',
    view('activity_justarpre/prefab_justarpre', GameModule.Drop),
    hasTip(Id.JustarPreActivity, Id.JustarLianGouGift),
  ),
  slot(Id.BazhuDrop, 'sprite_activity_bazhudrop', view('activity_bazhudrop/prefab_bazhudrop', GameModule.Drop)),
  slot(Id.droprush, 'sprite_droprush', view('prefab_activity_droprush', GameModule.Activity_Droprush)),
  byId(
    Id.leichong51,
    'sprite_activity_leichong51',
    'prefab_activity_accumulatecharge',
    GameModule.Activity_AccumulateCharge,
  ),
  byId(
    Id.VoridudiLeichong,
    'sprite_activity_voridudileichong',
    'prefab_activity_accumulatecharge',
    GameModule.Activity_AccumulateCharge,
  ),
  byId(Id.DLS_lianhuangou, 'sprite_activity_summerliangou', 'prefab_lianhuangou', GameModule.Activity_Lianhuangou),
  slot(
    Id.MingRenTang_zhuli,
    'sprite_activity_mingrentangzhuli',
    view('prefab_mingrentangzhuliView', GameModule.Activity_Mingrentangzhuli),
  ),
  byId(Id.WordQiuWang, 'sprite_activity_wordqiuwang', 'prefab_wordqiuwang', GameModule.Activity_Wordqiuwang),
  byId(
    Id.QiuDuiChongXin,
    'sprite_activity_qiuduichongxin',
    'prefab_qiuduichongxin',
    GameModule.Activity_Qiuduichongxin,
  ),
  byId(
    Id.BaQiangRongYao,
    'sprite_activity_baqiangrongyao',
    'prefab_baqiangrongyaoView',
    GameModule.Activity_Baqingrongyao,
  ),
  byId(Id.GongFangDuiJue, 'sprite_activity_gongfangduijue', 'prefab_lianhuangou', GameModule.Activity_Lianhuangou),
  byId(Id.CQZX, 'sprite_activity_cqzx', 'prefab_cqzx', GameModule.Activity_CQZX),
  byId(Id.JinXueJiuShu, 'sprite_activity_jinxuepifu', 'prefab_lianhuangou', GameModule.Activity_Lianhuangou),
];
