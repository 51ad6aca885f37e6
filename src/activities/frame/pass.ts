import { hasClaimable } from '../../common/claim/taskRow';
import type { PaidOffer } from '../../common/shop/BuyCommonList';
import { getText } from '../../core/text/LanguageMgr';
import type { PackedLevel, PassDetail, PassLevel, PassTask } from '../../model/records/activities/PassDetail';
import { PassTab, PassTaskKind, TRACKS, type Track, TrackState } from '../../names/activities/activity';
import type { TrackPlace } from './tracks/trackLine';

function unpack(info: PassDetail, [level, needExp, ...columns]: PackedLevel): PassLevel {
  const tracks = TRACKS.filter(track => info[`${track}RewardList`]);
  const fields = tracks.flatMap((track, index) => [
    [`${track}Lock`, columns[index]],
    [`${track}Reward`, info[`${track}RewardList`]![columns[tracks.length + index]!]?.[`${track}Reward`] ?? []],
  ]);
  return { level, needExp, ...Object.fromEntries(fields) };
}

/** The levels of a pass, whichever form they came in. */
export const levelsOf = (info: PassDetail): PassLevel[] =>
  info.orderList.map(entry => (Array.isArray(entry) ? unpack(info, entry) : entry));

export function placeOf(info: PassDetail): TrackPlace {
  const next = levelsOf(info)[info.lv];
  return { reached: info.lv, fraction: next?.needExp ? info.exp / next.needExp : 1 };
}

/** Where a pass has no tab for daily tasks, all stand on one. */
export const tasksOf = ({ taskList }: PassDetail, tab: PassTab, hasDailyTab: boolean): PassTask[] =>
  (taskList ?? []).filter(
    ({ type }) => !hasDailyTab || (type === PassTaskKind.daily) === (tab === PassTab.taskRewardDay),
  );

/** Of the levels only the present one is looked at: a claim takes all that lie below it. */
export function canClaim(info: PassDetail, tab: PassTab, hasDailyTab: boolean): boolean {
  if (tab !== PassTab.progressReward) return hasClaimable(tasksOf(info, tab, hasDailyTab));
  const level = levelsOf(info)[info.lv - 1];
  return TRACKS.some(track => level?.[`${track}Lock`] === TrackState.claimable);
}

/** What the purchase window shows of a paid track; nothing where the pass lacks that track. */
export function passBuyInfo(
  info: PassDetail,
  track: Exclude<Track, 'low'>,
  isWordedAsHigh = false,
): PaidOffer | undefined {
  const [costInfo, rewards] =
    track === 'mid'
      ? [info.smallPayInfo, info.midAllReward ?? info.smallReward]
      : [info.bigPayInfo ?? info.payInfo, info.highAllReward ?? info.bigReward];
  const [title, tip] = track === 'high' || isWordedAsHigh ? ['text00228', 'text01251'] : ['text01794', 'text01793'];
  if (!costInfo) return undefined;
  const { costNum } = costInfo;
  return {
    costInfo,
    costNum,
    itemInfo: [...(rewards ?? [])],
    titleTxt: getText(title),
    txtTip: getText(tip),
    btnTxt: getText('text00296', costNum),
  };
}
