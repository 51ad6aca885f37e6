export { CoachTalent } from './CoachTalent';
export { TuJianView } from './TuJianView';
