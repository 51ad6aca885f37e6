export { BuffView } from './BuffView';
export { CoachSkillView } from './CoachSkillView';
