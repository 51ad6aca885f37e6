export { Book } from './Book';
export { Calendar, defineCalendarCommand, kickoffOf, MATCH_DAY, OPENING_SEASON, PLAY_TIME } from './Calendar';
export * from './cheers';
export * from './meetings';
export * from './records';
export { type Edition, keepResult, keptResult, type Result, resultOf } from './results';
export { knockout, type Pairing, roundRobin, seedOrder, type Tie } from './schedules';
export * from './stages';
export { type Game, type Standing, standings } from './standings';
