export { CoachTalent } from './CoachTalent';
