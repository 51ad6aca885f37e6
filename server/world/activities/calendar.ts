import { ActivityId as Id } from '../../../src/names/activities/ActivityId';
import { FuncId } from '../../../src/names/FuncId';
import { DAY, type Span, spanOf } from '../time/periods';

/** When an activity runs, and for whom. */
export interface Schedule {
  /** Its run at a time, if there is one. `begun` is the first day on which it was open to the player. */
  runAt(now: number, begun: number): Span | undefined;
  /** The function that must be open, or the main task that must be reached. */
  opens: FuncId | { task: number };
  /** The veteran has long been through it. */
  isForNewcomers?: boolean;
}

type Opens = Schedule['opens'];

const WEEK = 7 * DAY;
const FIRST_MONDAY = new Date(2024, 11, 30).getTime();
/** What never ends has this much time left. */
const FOR_EVER = 36_500 * DAY;

/** Until the player is through with it. */
export const always = (opens: Opens = FuncId.Activity): Schedule => ({
  opens,
  runAt: (_now, begun) => ({ start: begun, end: begun + FOR_EVER }),
});

/** Without a break, and anew with each period. */
const every = (period: 'day' | 'week' | 'season', opens: Opens = FuncId.Activity): Schedule => ({
  opens,
  runAt: now => spanOf(period, now),
});

const firstDaysOfSeason = (days: number, opens: Opens): Schedule => ({
  opens,
  runAt(now) {
    const { start } = spanOf('season', now);
    return now < start + days * DAY ? { start, end: start + days * DAY } : undefined;
  },
});

/** Once in a club's life; with `days`, only so long. */
const once = (opens: Opens, days?: number): Schedule => ({
  opens,
  isForNewcomers: true,
  runAt(now, begun) {
    const end = begun + (days ? days * DAY : FOR_EVER);
    return now < end ? { start: begun, end } : undefined;
  },
});

/** For `length` weeks from the week `first` (counted from 0) of a round of so many weeks. */
const rotation =
  (round: number) =>
  (first: number, length = 1, opens: Opens = FuncId.Activity): Schedule => ({
    opens,
    runAt(now) {
      const monday = spanOf('week', now).start;
      const week = Math.round((monday - FIRST_MONDAY) / WEEK) - first;
      const passed = ((week % round) + round) % round;
      // From the middle of a day, so that summer time moves no week.
      const mondayIn = (weeks: number) => spanOf('week', monday + weeks * WEEK + DAY / 2).start;
      return passed < length ? { start: mondayIn(-passed), end: mondayIn(length - passed) } : undefined;
    },
  });

const festival = rotation(10);
const event = rotation(6);
/** Each has a button around the town, so that only one or two run at a time: the street stays in sight. */
const guest = rotation(12);
const inTurn = rotation(3);

const rows: [Schedule, ...Id[]][] = [
  // A club's first steps
  [once({ task: 2001 }), Id.BuildTeam],
  [once({ task: 4001 }), Id.LeagueOpen],
  [once(FuncId.Activity_Sign), Id.Sign],
  [once(FuncId.SevenRush, 10), Id.SevenRush],
  [once(FuncId.Activity_FirstCharge), Id.FirstCharge, Id.FirstChargeGift],
  [once(FuncId.League), Id.YiYuanTeHui],
  [once(FuncId.Activity_LeagueRush), Id.LeagueRush, Id.LeagueRush2],
  [always(FuncId.Activity_RushMatch), Id.RushMatch],
  [always(FuncId.Activity_Collection), Id.Collection],
  [always(FuncId.Moren), Id.Moren],

  // Every day
  [always(FuncId.Activity_Supply), Id.Supply],
  [always(FuncId.Activity_DailyGift), Id.DailyGift],
  [always(FuncId.Equip), Id.EquipSupply],
  [always(FuncId.LeiChong), Id.LeiChong],
  [every('day', FuncId.ShopPack), Id.DailyCharge],
  [every('week', FuncId.ShopPack), Id.WeekCharge],
  [every('season', FuncId.ShopPack), Id.AccumulateCharge],
  [every('week', FuncId.Arena), Id.DianQiu, Id.HaoLi],
  [every('week', FuncId.MingRenTang), Id.mrt_card, Id.mrt_gift],
  [every('season', FuncId.Union), Id.OverLord],
  [firstDaysOfSeason(5, FuncId.Union), Id.SeasonResults],

  // Passes
  [every('season', FuncId.WarOrder), Id.WarOrder],
  [every('season', FuncId.ChallengePass), Id.ChallengePass],
  [every('season', FuncId.TiLi), Id.TiliPass],
  [event(0, 3, FuncId.RankPass), Id.RankPass],
  [event(3, 3, FuncId.RankPass), Id.RankPassMix],
  [event(0, 2, FuncId.WarOrder), Id.ZiYuanPass],
  [event(3, 2, FuncId.WarOrder), Id.WorldCupOrder],

  // One coach and one star at a time
  [inTurn(0, 1, FuncId.CoachGroup), Id.Coach],
  [inTurn(1, 1, FuncId.CoachGroup), Id.Coach2],
  [inTurn(2, 1, FuncId.CoachGroup), Id.Coach3],
  [every('week', FuncId.CoachGroup), Id.CoachTanPanLeader],
  [inTurn(0, 1, FuncId.Market), Id.chongxing_jiji, Id.LianGou],
  [inTurn(1, 1, FuncId.Market), Id.chongxing_dama, Id.BrazilLianGouGift],
  [inTurn(2, 1, FuncId.Market), Id.chongxing_wangzi, Id.JustarLianGouGift],
  [inTurn(1, 1, FuncId.TimedChallenge), Id.timedChallenge],

  // Pools of equipment
  [inTurn(0, 1, FuncId.EquipDrop), Id.EquipSpecDrop],
  [inTurn(1, 1, FuncId.EquipDrop), Id.EquipSpecDrop2],
  [inTurn(2, 1, FuncId.EquipDrop), Id.EquipSpecDrop3],
  [event(0, 2, FuncId.EquipDrop), Id.EquipSpecDrop4],

  // Pools of players
  [event(0), Id.SpecDrop, Id.Dribbler],
  [event(1), Id.Kachi4, Id.Daliqiji],
  [event(2), Id.Welbrant, Id.Aerial],
  [event(3), Id.Quadrel, Id.ZhongChangDaShi],
  [event(4), Id.WuJieJinGong],
  [event(5), Id.YiGongDaiFang],
  [festival(4), Id.ValentineCards],
  [festival(5), Id.WomenSpec],
  [inTurn(0, 1, FuncId.Market), Id.BazhuDrop],
  [inTurn(1, 1, FuncId.Market), Id.BrazilPreActivity],
  [inTurn(2, 1, FuncId.Market), Id.JustarPreActivity],
  // Cards and funds
  [always(FuncId.Activity_PayCard), Id.Tequan],
  [every('week', FuncId.WeekCard), Id.weekcard],
  [always(FuncId.GoldShop), Id.jinzhuanjijin],
  // Events of a week
  [guest(0, 1, FuncId.Arena), Id.CQZX, Id.SaiYaRen],
  [guest(1, 1, FuncId.EquipGo), Id.EquipGo, Id.GongFangDuiJue],
  [guest(2, 1, FuncId.Arena), Id.droprush],
  [guest(3, 1, FuncId.Arena), Id.BaQiangRongYao],
  [guest(4, 1, FuncId.Arena), Id.QiuDuiChongXin],
  [guest(5, 1, FuncId.Arena), Id.HaoLi2],
  [guest(6, 1, FuncId.Arena), Id.MagicMan],
  [guest(7, 1, FuncId.Arena), Id.JinXueJiuShu],
  [guest(8, 1, FuncId.Arena), Id.WordQiuWang],
  [guest(9, 1, FuncId.Arena), Id.VoridudiLeichong],
  [guest(10, 1, FuncId.MingRenTang), Id.MingRenTang_zhuli],
  [guest(11), Id.ChannelServerDaily, Id.ChannelServerLimit, Id.ChannelServerFirst, Id.ChannelServerBigGift],

  // Festivals
  [festival(0), Id.yuandan_login, Id.yuandan_charge, Id.yuandan_gift],
  [festival(1, 2), Id.CNYshop, Id.CNYbianPao, Id.CNYSign, Id.CNYbaiNian, Id.Cloth],
  [festival(3, 1, FuncId.CoachGroup), Id.Yuanxiao, Id.YuanxiaoDrop],
  [festival(4), Id.ValentineSendGift, Id.ValentinePack, Id.ValentineCollect, Id.Empress],
  [festival(5), Id.WomenMember, Id.WomenCharge, Id.WomenLeiChong, Id.WomenLogin],
  [festival(6, 1, FuncId.CoachGroup), Id.WuYi, Id.WuYiCoach],
  [festival(6), Id.leichong51],
  [festival(7, 3), Id.DLS_Guess, Id.DLS_Pass, Id.DLS_Charge, Id.DLS_Shop, Id.DLS_ZSWD, Id.DLS_JDSS],
  [festival(7, 3), Id.DLS_SummerGift, Id.DLS_lianhuangou, Id.DLS_ZhaoCha],
];

/** What has no row here runs `always`, as the rewards of the hosts do. */
export const calendar: ReadonlyMap<Id, Schedule> = new Map(
  rows.flatMap(([schedule, ...ids]) => ids.map(id => [id, schedule] as const)),
);
