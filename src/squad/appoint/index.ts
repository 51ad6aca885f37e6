export { AppointMember } from './AppointMember';
export { AppointSkill } from './AppointSkill';
export { AppointUpLv } from './AppointUpLv';
export { AppointView } from './AppointView';
