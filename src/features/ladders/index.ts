export { MatchRankReward, PipeiReward } from './LadderReward';
export { MatchRankView } from './MatchRankView';
export { Pipei } from './Pipei';
export { PipeiOpenBox } from './PipeiOpenBox';
export { PipeiProb } from './PipeiProb';
