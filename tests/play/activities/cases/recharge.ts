import type { Account } from '../../../../server/world/Account';
import { count } from '../../../../server/world/progress/counters';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { GameModule } from '../../../../src/names/GameModule';
import { Actions } from '../../../../src/net/Network';
import type { Move } from '../../harness/moves';
import { type ActivityCase, byList, festivalBanner, hud, opening } from '../ActivityCase';

const SUPPLY = [ActivityId.Supply];
const SLOT = hud('left_top/btn_list_horizontal/btn_activity1');
const paying = (amount: number) => (account: Account) => count(account, 'paid', amount);
const ordering = (goodsId: string): ActivityCase['again'] => [Actions.PayCreateOrder, goodsId, 0, ''];

const ladder = (id: ActivityId, way: Move[], window = 'prefab_activity_accumulatecharge'): ActivityCase => ({
  id,
  with: SUPPLY,
  way,
  window,
  progress: paying(30),
  hasDot: true,
  take: [game => game.tapText(`${window}/window/tableview`, '领取')],
  afterwards: ['window/tableview', '30/98'],
  again: '',
});

const dailyGift = (id: ActivityId, tabs: Move[]): ActivityCase => ({
  id,
  way: [...byList(ActivityId.DailyGift), ...tabs],
  window: 'prefab_dailygift',
  hasDot: true,
  take: ['prefab_dailygift/window/content/pack1/price'],
  afterwards: ['window/txtPrice0', '48'],
  again: 1,
});

const welfare = (
  id: ActivityId,
  row: Pick<ActivityCase, 'hasDot' | 'take' | 'afterwards' | 'again'>,
): ActivityCase => ({
  id,
  way: [hud('left_top/btn_list_horizontal/btn_channelServer')],
  window: 'prefab_channelserver',
  ...row,
});

export const cases: ActivityCase[] = [
  {
    id: ActivityId.FirstCharge,
    way: ['prefab_activity_firstcharge/window/btn_close', hud('left_top/btn_list/btn_firstcharge')],
    window: 'prefab_activity_firstcharge',
    hasDot: false,
    take: ['prefab_activity_firstcharge/window/btn_buy'],
    // It has opened again, on the second tier.
    afterwards: ['window/btn_buy', '30'],
    again: 1,
  },
  {
    id: ActivityId.FirstChargeGift,
    way: [opening('prefab_firstChargeGift', GameModule.Activity_FirstChargeGift)],
    window: 'prefab_firstChargeGift',
    progress: paying(6),
    hasDot: true,
    take: ['prefab_firstChargeGift/window/btnBuy'],
    afterwards: ['window/btnBuy', '已领取'],
    again: '',
  },
  ladder(ActivityId.AccumulateCharge, byList(ActivityId.AccumulateCharge)),
  ladder(ActivityId.DailyCharge, byList(ActivityId.DailyCharge), 'prefab_dailyCharge'),
  ladder(ActivityId.leichong51, [SLOT]),
  ladder(ActivityId.VoridudiLeichong, [SLOT]),
  ladder(ActivityId.DLS_Charge, [SLOT, festivalBanner(ActivityId.DLS_Charge)]),
  {
    id: ActivityId.LeiChong,
    with: SUPPLY,
    way: byList(ActivityId.LeiChong),
    window: 'prefab_leichong',
    progress: paying(100),
    hasDot: true,
    take: ['prefab_leichong/window/btnGet'],
    afterwards: ['window/txtPay', '2/198'],
    again: '',
  },
  {
    id: ActivityId.WeekCharge,
    with: SUPPLY,
    way: byList(ActivityId.WeekCharge),
    window: 'prefab_weekCharge',
    progress: paying(6),
    hasDot: true,
    take: [],
    afterwards: ['window/sprite_talk', '今天已经充值'],
    again: -1,
  },
  { ...dailyGift(ActivityId.DailyGift, []), with: SUPPLY },
  {
    ...dailyGift(ActivityId.EquipSupply, ['prefab_dailygift/window/tags/tag2']),
    with: [...SUPPLY, ActivityId.DailyGift],
  },
  {
    id: ActivityId.YiYuanTeHui,
    way: [hud('left_top/btn_list/btn_yyth')],
    window: 'prefab_yyth',
    hasDot: false,
    take: ['prefab_yyth/window/btnBuy'],
    afterwards: 'closes',
    again: ordering('activity_44_1'),
  },
  welfare(ActivityId.ChannelServerDaily, {
    hasDot: true,
    take: ['prefab_channelserver/window/node_daily/btn_get'],
    afterwards: ['window/node_daily/btn_get', '已领取'],
    again: '',
  }),
  welfare(ActivityId.ChannelServerLimit, {
    hasDot: false,
    take: ['prefab_channelserver/window/node_limit/btn_buy'],
    afterwards: ['window/node_limit/btn_buy', '已购买'],
    again: ordering('activity_20002_1'),
  }),
  welfare(ActivityId.ChannelServerFirst, {
    hasDot: false,
    take: ['prefab_channelserver/window/node_first/btn_buy'],
    afterwards: ['window/node_first/btn_buy', '已购买'],
    again: 2,
  }),
  welfare(ActivityId.ChannelServerBigGift, {
    hasDot: true,
    take: [game => game.tapText('prefab_channelserver/window/node_bigGift', '免费领取')],
    afterwards: ['window/node_bigGift', /^\d+\n\d+\n(?!免费领取)/],
    again: 1,
  }),
];
