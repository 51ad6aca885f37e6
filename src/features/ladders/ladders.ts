import type { BaseView } from '../../core/view/BaseView';
import { type MaybeNode, setShown } from '../../core/view/widgets';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { Actions } from '../../net/Network';
import type { DivisionArt, LadderGoods } from './records';

/** Shows a division on an icon, and its number on the icon's child "lv". */
type ShowDivision = (view: BaseView, icon: MaybeNode, division: Partial<DivisionArt> & { level: number }) => void;

export const levelPicture = (level: number | string): string => `texture/pipei/sprite_lv${level}`;

export function showRankArt(view: BaseView, icon: MaybeNode, { rankPic, rankPicNum = 0 }: Partial<DivisionArt>): void {
  if (rankPic) view.setSpriteNode(icon, rankPic, GameModule.MatchRankCommon, false);
  setShown(icon?.find('lv'), rankPicNum > 0);
  if (rankPicNum > 0) view.setSpriteNode(icon?.find('lv'), `lv${rankPicNum}`, GameModule.MatchRankCommon, false);
}

const showLevel: ShowDivision = (view, icon, { level }) => {
  setShown(icon, level >= 1);
  setShown(icon?.parent?.find('label_norank'), level < 1);
  if (level >= 1) view.setSpriteNode(icon, levelPicture(level), GameModule.Common, false);
};

const withPoints = (goods: LadderGoods): LadderGoods => ({
  ...goods,
  cost: goods.cost.map(price => ({ ...price, currNum: User.Instance.fifaArenaPoint })),
});

/** How the side screens of the matchmaking ladder differ from those of the ranked one. */
export const MATCHMAKING = {
  tip: 'kfPvp',
  claimText: 'text01259',
  hasDefenders: false,
  /** A tap on a past opponent opens his detail. */
  opensOpponents: true,
  /** The kicks of a shoot-out are added to any score, and not just to a level one. */
  alwaysAddsKicks: true,
  /** The shop is in the order of `index`, and not in the server's. */
  sortsGoods: false,
  /** What the buy dialog is given. */
  offerOf: (goods: LadderGoods) => goods,
  showDivision: showLevel,
  tasks: Actions.KFPvpGetTaskInfo,
  claimTask: Actions.KFPvpDoneTask,
  divisions: Actions.KFPvpGetQualifyRankInfo,
  claimDivision: Actions.KFPvpGetQualifyRankReward,
  bands: Actions.KFPvpGetRankRewardInfo,
  ranking: Actions.KFPvpGetRankInfo,
  records: Actions.KFPvpGetRecordList,
  shop: Actions.KFPvpGetShopInfo,
  buy: Actions.KFPvpShopBuy,
};

export const RANKED = {
  tip: 'fifaArena',
  claimText: 'text00275',
  hasDefenders: true,
  opensOpponents: false,
  alwaysAddsKicks: false,
  sortsGoods: true,
  offerOf: withPoints,
  showDivision: showRankArt as ShowDivision,
  tasks: Actions.FifaArenaGetTaskInfo,
  claimTask: Actions.FifaArenaDoneTask,
  divisions: Actions.FifaArenaGetQualifyRankInfo,
  claimDivision: Actions.FifaArenaGetQualifyRankReward,
  bands: Actions.FifaArenaGetRankRewardInfo,
  ranking: Actions.FifaArenaGetRankInfo,
  records: Actions.FifaArenaGetRecordList,
  shop: Actions.FifaArenaGetShopInfo,
  buy: Actions.FifaArenaBuyShop,
};

export type Ladder = typeof MATCHMAKING | typeof RANKED;
