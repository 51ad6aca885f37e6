export { CoachMiji } from './CoachMiji';
export { MatchBegin } from './MatchBegin';
export { MatchBuyTimes } from './MatchBuyTimes';
export { MatchReport } from './MatchReport';
export { MatchResult } from './MatchResult';
export { MatchView } from './MatchView';
