import { hasClaimable } from '../../common/claim/taskRow';
import { RecordList } from '../../common/screen/RecordList';
import { payForRewards } from '../../common/shop/buyPack';
import { showMoneyPrice, showPriceText } from '../../common/shop/prices';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { BaseView } from '../../core/view/BaseView';
import { setPressable, setShown } from '../../core/view/widgets';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { StepKind } from '../../names/activities/activity';
import { AdType } from '../../names/hosts/AdType';
import { PayType } from '../../names/hosts/PayType';
import { TaskState } from '../../names/TaskState';
import { CardFactory } from '../../widgets/cards/CardFactory';
import type { ActivityModel } from '../frame/ActivityModel';
import { fillDay } from '../frame/DayRow';
import { showClaimButton } from '../frame/rows';
import { fillStepRow, takeStepPack } from '../frame/stepPacks';
import type { DailyWelfare, FirstWelfare, LimitedWelfare, WelfareLadder, WelfarePay } from './records';

/** Draws the details of one tab. */
export type Page<Info> = (info: Info) => void;

const canBePaid = (offer: WelfarePay | null | undefined): offer is WelfarePay =>
  !!offer?.goodsId && (offer.costType ?? offer.payType) === PayType.money && offer.canBuy !== false;

/** These tabs put their red dots out, and never light them. */
function keepDot(model: ActivityModel<unknown>, isDue: boolean): void {
  if (!isDue) model.setTip(false);
}

function showBuyButton(
  view: BaseView,
  path: string,
  model: ActivityModel<unknown>,
  info: FirstWelfare,
  isOver = false,
): void {
  const { payInfo, state } = info;
  const label = view.getNode(`${path}/txt`);
  const isBought = state === TaskState.claimed;
  if (isBought) showPriceText(label, getText('welfare.bought'));
  else showMoneyPrice(label, payInfo?.costNum ?? 0, payInfo);
  setPressable(view.getNode(path), !isBought && !isOver && canBePaid(payInfo));
  view.onClickNode(path, () => payInfo && payForRewards(payInfo, { refetch: () => model.fetch() }));
}

function showAmount(view: BaseView, page: string, reward: RewardRecord | undefined): void {
  const card = view.getNode(`${page}/item`)!;
  card.active = !!reward;
  if (reward) CardFactory.Instance.setCard(card, reward, null, true, false);
  view.setLabel(`${page}/lb_num`, `x${reward?.num ?? 0}`);
}

/** One free reward a day. */
export const dailyPage =
  (view: BaseView, model: ActivityModel<DailyWelfare>): Page<DailyWelfare> =>
  ({ reward, received }) => {
    const button = 'window/node_daily/btn_get';
    showAmount(view, 'window/node_daily', reward?.[0]);
    showClaimButton(view.getNode(button)!, received === 1 ? TaskState.claimed : TaskState.done);
    view.onClickNode(button, () => model.claim());
    keepDot(model, received !== 1);
  };

/** Its hours go on beyond a day. */
function clockText(ms: number): string {
  const seconds = Math.floor(ms / 1000);
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(part => Tool.pad2(Math.floor(part))).join(':');
}

/** One pack against the clock. */
export const limitedPage =
  (view: BaseView, model: ActivityModel<LimitedWelfare>): Page<LimitedWelfare> =>
  info => {
    const timeText = (left: number) => (left > 0 ? clockText(left) : getText('welfare.over'));
    showAmount(view, 'window/node_limit', info.reward?.[0]);
    view.countDown('window/node_limit/lb_time', info.leftTime, timeText);
    showBuyButton(view, 'window/node_limit/btn_buy', model, info, info.leftTime <= 0);
  };

/** A pack for three days. The later ones are claimed by themselves, each once; a tap asks again. */
export function firstPage(view: BaseView, model: ActivityModel<FirstWelfare>): Page<FirstWelfare> {
  const button = 'window/node_first/btn_buy';
  const asked = new Set<number>();
  return info => {
    const days = info.dayReward ?? [];
    const due = days.find(({ day, state }) => day > 1 && state === TaskState.done)?.day;
    for (const one of days.slice(0, 3)) fillDay(view.getNode(`window/node_first/node_days/day${one.day}`)!, one);
    showBuyButton(view, button, model, info);
    keepDot(model, due !== undefined);
    if (due === undefined) return;
    showPriceText(view.getNode(`${button}/txt`), getText('welfare.day', due));
    view.activeBtn(button);
    view.onClickNode(button, () => model.claim(due));
    if (!asked.has(due)) model.claim(due);
    asked.add(due);
  };
}

/** A chain of packs, some of which wait for their day. */
export function ladderPage(view: BaseView, model: ActivityModel<WelfareLadder>): Page<WelfareLadder> {
  type Step = NonNullable<WelfareLadder['packList']>[number];
  const list = new RecordList<Step>(view, 'window/node_bigGift/tbview', 'prefab_lineNode', (row, pack) => {
    const isUnpayable = pack.type === StepKind.money && pack.state === TaskState.done && !canBePaid(pack.payInfo);
    const onTap = () => isUnpayable || takeStepPack(pack, model, AdType.Activity_ChannelServerBigGift);
    const cost = pack.payInfo?.costNum ?? pack.cost;
    fillStepRow(row, { ...pack, cost }, onTap, { freeText: getText('welfare.free'), isUnpayable });
    setShown(row.find('waiting'), !!pack.remainDay);
  });
  return ({ packList }) => {
    const packs = packList ?? [];
    const next = packs.findIndex(({ state }) => state !== TaskState.claimed);
    list.show(packs);
    if (next >= 0) view.addOnceTask(() => list.scrollToLine(Math.max(0, next - 1)));
    keepDot(model, hasClaimable(packs.filter(({ type }) => type === StepKind.free)));
  };
}
