export { type Edition, keepResult, keptResult, type Result, resultOf } from './results';
export { knockout, type Pairing, roundRobin, seedOrder, type Tie } from './schedules';
export { type Game, type Standing, standings } from './standings';
