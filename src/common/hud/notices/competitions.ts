import type { EventName } from '../../../core/events/EventArguments';
import { getText } from '../../../core/text/LanguageMgr';
import { SuperCupConst } from '../../../model/const/display/SuperCupConst';
import { isUser } from '../../../model/isUser';
import { User } from '../../../model/User';
import { FINALS, FIRST_NEW_SEASON } from '../../../names/competitions/cup';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { popType } from '../../../names/screens/popups';
import { panel } from '../../goto/openers';

/** What the HUD reads of the server's notices of competitions. The screen that a notice opens gets all of it. */
export interface Notice {
  gameSeason?: number;
  /** 1 before it begins, in `cd` milliseconds; 2 while it runs. */
  step?: number;
  cd?: number;
  matchType?: number;
  round?: number;
  matchRound?: number;
  attTeam?: { coachPlayerId?: string } | null;
  defTeam?: { coachPlayerId?: string } | null;
}

/** A bubble for a match or a bet that is ready. */
export interface MatchBubble {
  name: string;
  /** Of its notice among the red dots. */
  key: string;
  event: EventName;
  question(notice: Notice): string;
  open(notice: Notice): unknown;
  icon?(notice: Notice): string;
}

/** The button of a competition between servers. */
export interface CompetitionEntry {
  name: string;
  /** The first that the server has told of counts. */
  keys: string[];
  event: EventName;
  popup: popType;
  /** The window that announces it. */
  prefab: string;
  module: string;
  shown?(notice: Notice): boolean;
  icon?(notice: Notice): string;
}

export const Step = { waiting: 1, running: 2 };

export const noticeOf = (key: string) => User.Instance.TipsMap[key] as Notice | null | undefined;

/** From then on the league and the cup are played by other rules. */
export const isNewEra = ({ gameSeason = 0 }: Notice) => gameSeason >= FIRST_NEW_SEASON;

const isCoaching = ({ attTeam, defTeam }: Notice) => [attTeam, defTeam].some(team => isUser(team?.coachPlayerId));

/** The prefab of the entry that a notice of the club league leads to. */
export function leagueScreen(notice: Notice): string {
  if (isNewEra(notice)) return 'prefab_kfmatch_enter2';
  return notice.matchRound === FINALS ? 'prefab_kfmatch_finalenter' : 'prefab_kfmatch_enter';
}

function leagueQuestion(notice: Notice): string {
  if (isNewEra(notice)) return getText('text18537');
  return getText(isCoaching(notice) ? 'text01353' : 'text01354');
}

export const openCup = (notice: Notice) =>
  panel(isNewEra(notice) ? 'prefab_spcup_enter2' : 'prefab_spcup_enter', GameModule.SPCup_Enter, notice)();

export const openWorldCup = (notice: Notice) => panel('prefab_worldcup_enter', GameModule.WorldCup_Enter, notice)();

export const matchBubbles: readonly MatchBubble[] = [
  {
    name: 'kfmatch',
    key: 'clubLeagueMatch',
    event: Events.Event_TopAround_updateKfmatchBubble,
    question: leagueQuestion,
    open: notice => panel(leagueScreen(notice), GameModule.KF_Match_Enter)(),
    icon: notice => (isNewEra(notice) || isCoaching(notice) ? 'sprite_kfmatch_bz' : 'sprite_kfmatch_gz'),
  },
  {
    name: 'spmatch',
    key: 'playerCupMatch',
    event: Events.Event_TopAround_updateSpmatchBubble,
    question: notice => getText(isNewEra(notice) ? 'text18538' : 'text00525'),
    open: openCup,
  },
  {
    name: 'spGuess',
    key: 'playerCupGuess',
    event: Events.Event_TopAround_updateSpGuess,
    question: ({ matchType = 0, round = 0 }) =>
      getText('text00522', SuperCupConst.getMatchName(matchType), SuperCupConst.getRoundTxt(round) ?? ''),
    open: notice => openCup({ ...notice, round: notice.matchRound }),
  },
  {
    name: 'worldGuess',
    key: 'worldCupGuess',
    event: Events.Event_TopAround_updateWorldGuess,
    question: () => getText('text00523'),
    open: openWorldCup,
  },
  {
    name: 'worldcup',
    key: 'worldCupMatch',
    event: Events.Event_TopAround_updateWorldCupBubble,
    question: () => getText('text00524'),
    open: openWorldCup,
  },
];

export const competitionEntries: readonly CompetitionEntry[] = [
  {
    name: 'btn_kfmatch',
    keys: ['clubLeague'],
    event: Events.Event_TopAround_updateKfmatch,
    popup: popType.kfmatch,
    prefab: 'prefab_kfmatchTip',
    module: GameModule.KF_Match_Dialog_Tip,
    shown: ({ step }) => step === Step.waiting || step === Step.running,
    icon: notice => (isNewEra(notice) ? 'sprite_kfmatch2' : 'sprite_kfmatch'),
  },
  {
    name: 'btn_spcup',
    keys: ['playerCup', 'playerCupMatch', 'playerCupGuess'],
    event: Events.Event_TopAround_updateSpmatch,
    popup: popType.spMatch,
    prefab: 'prefab_spmatchTip',
    module: GameModule.SPCup_Tip,
  },
  {
    name: 'btn_worldcup',
    keys: ['worldCup', 'worldCupMatch', 'worldCupGuess'],
    event: Events.Event_TopAround_updateWorldCup,
    popup: popType.worldCup,
    prefab: 'prefab_worldCupTip',
    module: GameModule.WorldCup_Tip,
  },
];

/** Who has seen that a competition is open needs no announcement of it today. `key` is that of its notice. */
export function skipAnnouncement(key: string): void {
  for (const { keys, prefab } of competitionEntries) if (keys.includes(key)) User.Instance.hasExctueToday(prefab);
}
