import type { Events } from '../../../names/Events';
import type { FormationRecord } from '../squad/FormationRecord';
import type { FrameReply, MatchPush, MatchRecord, RunningMatch } from './MatchRecord';
import type { MatchEnd, MatchResult } from './MatchResult';

declare module '../../../net/Replies' {
  interface Replies {
    'formation@getPowerFormationInfo': FormationRecord;
    'formation@getPWFormationInfo': FormationRecord;
    'formation@getLeagueFormationInfo': FormationRecord;
    'formation@getArenaFormationInfo': FormationRecord;
    'formation@getCbFormationInfo': FormationRecord;
    'formation@getCacheFormationInfo': FormationRecord;
    'fcmatch@getFormationInfo': FormationRecord;
    'club@getImpeachFormationInfo': FormationRecord;

    'power@createPowerMatch': MatchRecord;
    'power@createPowerWeekMatch': MatchRecord;
    'league@createMatch': MatchRecord;
    'arena@createArenaMatch': MatchRecord;
    'fcmatch@createMatch': MatchRecord;
    'club@createImpeachMatch': MatchRecord;
    'clubArmy@createMatch': MatchRecord;
    'rtmatch@reEnterMatch': RunningMatch;

    'match@startRound': FrameReply;
    'match@doUpdate': FrameReply;
    'rtmatch@startRound': FrameReply;
    'rtmatch@doUpdate': FrameReply;
    'rtmatch@doWaitUpdate': FrameReply;
    'push@match': MatchPush;
    'match@endMatch': MatchEnd;
    'rtmatch@getMatchResult': (MatchResult & { succ?: 1 }) | { succ: 0 };
  }
}

declare module '../../../core/events/EventArguments' {
  /** Null, or "quit": the match was left without its result. */
  interface EventArguments {
    [Events.Event_Battle_End]: MatchEnd | 'quit';
    [Events.Event_LeagueBattle_End]: MatchEnd;
    [Events.Event_AreanBattle_End]: MatchEnd;
    [Events.Event_TanheBattle_End]: MatchEnd;
    [Events.Event_TeamBattle_End]: MatchResult;
    [Events.Event_HotBattle_End]: MatchResult;
    [Events.Event_KFMatchBattle_End]: MatchResult | null;
    [Events.Event_PipeiBattle_End]: MatchResult | null;
    [Events.Event_SPCupXiaozuBattle_End]: MatchResult | null;
    [Events.Event_SPCupTaotaiBattle_End]: MatchResult | null;
    [Events.Event_WorldCupXiaozuBattle_End]: MatchResult | null;
    [Events.Event_WorldCupTaotaiBattle_End]: MatchResult | null;
    [Events.Event_VedioBattle_End]: { data: MatchResult };
  }
}
