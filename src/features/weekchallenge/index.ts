export { ChallengeEnter } from './ChallengeEnter';
