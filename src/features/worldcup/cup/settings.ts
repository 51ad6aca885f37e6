import { pageOf } from '../../../common/tournament/bracket/Bracket';
import type { BetSettings, BracketSettings, GroupSettings, LiveSettings } from '../../../common/tournament/settings';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { BracketPageNo, type Stage } from '../../../names/competitions/tournament';
import { WORLD_GROUPS } from '../../../names/competitions/worldCup';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { BattleType } from '../../../names/match/battle';
import { ChatType } from '../../../names/society/chat';
import { UI } from '../../../names/UI';
import { Actions } from '../../../net/Network';
import type { CupInfo, WorldCupInfo } from '../records';

export const live: LiveSettings = {
  join: Actions.WorldMatchJoin,
  leave: Actions.WorldMatchLeave,
  matchType: BattleType.WorldCup_taotai,
  create: 'createWorldCupMatch',
  lineup: [59, 15],
  closeMessage: 'WorldCupClose',
  formationTip: 'worldCupFormation',
};

export const groups: GroupSettings = {
  count: WORLD_GROUPS,
  fetch: Actions.WorldMatchGetMatchInfo,
  standings: Actions.WorldMatchGetScoreRankInfo,
  kind: BattleType.WorldCup_xiaozu,
  endEvent: Events.Event_WorldCupXiaozuBattle_End,
  roundText: 'text01153',
  rowColor: '#a3d2aa',
};

export const bracketOf = ({ round, group }: CupInfo): BracketSettings => ({
  fetch: Actions.WorldMatchGetCFinalInfo,
  endEvent: Events.Event_WorldCupTaotaiBattle_End,
  title: getText('text01150'),
  firstPage: round ? pageOf(round, group) : BracketPageNo.upperHalf,
  placePictures: GameModule.WorldCup_Common,
  halfLine: ({ serverName, countryName }, page) =>
    page === BracketPageNo.upperHalf
      ? getText('text01152', serverName, countryName)
      : getText('text01151', countryName, serverName),
});

export const betsOf = (info: WorldCupInfo): BetSettings => ({
  fetch: Actions.WorldMatchGetGuessInfo,
  poll: Actions.WorldMatchRefreshGuessInfo,
  join: Actions.WorldMatchJoinGuess,
  leave: Actions.WorldMatchLeaveGuess,
  formation: Actions.WorldMatchGetGuessFormation,
  values: [info.matchId],
  stake: Actions.WorldCupGuess,
  claim: Actions.WorldCupGetGuessReward,
  gameValues: [],
  push: Actions.WorldCupPushRefresh,
  formationKind: BattleType.Guess_WorldCup,
  purse: info,
  ticketEvent: Events.Event_WorldCup_RefreshGuessPoint,
  rewardTip: 'worldCupGuessReward',
  hasReward: ({ hasTips }) => !!hasTips,
  openRecords: () =>
    gcore.uiMgr.openUI(UI.worldcup_jingcai_record, GameModule.WorldCup_Cup, null, { matchId: info.matchId }),
  chat: {
    type: ChatType.worldcup_jingcai,
    fetch: Actions.WorldMatchJingcaiGetChatInfo,
    send: Actions.WorldMatchJingcaiChatSend,
    event: Events.Event_SocialGetNewWorldCupJingcaiMsg,
    row: 'prefab_worldcup_jingcai_dialog_node',
  },
});

export function openSchedule(stage: Stage, { matchId }: WorldCupInfo): void {
  void gcore.uiMgr.openUI('prefab_saicheng', GameModule.WorldCup_Dialog_Saicheng, null, { stage, matchId });
}
