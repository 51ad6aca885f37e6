export { CoachDetail } from './CoachDetail';
export { CoachFormat } from './CoachFormat';
export { CoachUpStarList } from './CoachUpStarList';
export { DropCoach } from './DropCoach';
