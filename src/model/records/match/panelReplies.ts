import type { Events } from '../../../names/Events';
import type { ChatPayload } from '../society/ChatPayload';
import type { FormationRecord } from '../squad/FormationRecord';
import type { FrameReply } from './MatchRecord';

/** Milliseconds that are left for a choice, or of the half-time rest. */
export interface TimeLeft {
  cd: number;
}

declare module '../../../net/Replies' {
  interface Replies {
    'match@getCd': TimeLeft;
    'rtmatch@getCd': TimeLeft;
    'rtmatch@getHalfCd': TimeLeft;
    'match@oneKeyOver': FrameReply;

    'cl@getHalfFormation': FormationRecord;
    'kl@getHalfFormation': FormationRecord;
    'cupMatch@getHalfFormation': FormationRecord;
    'cup2Match@getHalfFormation': FormationRecord;
    'worldCup@getHalfFormation': FormationRecord;
    'kfpvp@getHalfFormation': FormationRecord;
  }
}

declare module '../../../core/events/EventArguments' {
  interface EventArguments {
    [Events.Event_Social_KFMatchMsg]: ChatPayload;
  }
}
