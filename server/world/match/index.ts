export { carryBookings } from './carryBookings';
export type { AttackScript, Decisions, Fixture, PerSide, Script } from './Fixture';
export { type Friendly, friendlyReplay, startFriendly, startLiveFriendly } from './friendlies';
export { defineMatchKind, type Ended, type LivePlan, type MatchKind } from './kinds';
export { INCIDENTS, type Score, type Sight } from './Play';
export { type Finished, playOut, report, resultRecord, scoreText } from './results';
export { halfTimeFormation, saveHalfTimeFormation } from './running/liveLineup';
export { findLiveMatch, liveMatchOfPlayer, liveScore, startLiveMatch } from './running/liveMatches';
export { dropOwnMatch, forsakeMatches, type MatchPlan, settleLeftMatch, startMatch } from './running/ownMatch';
