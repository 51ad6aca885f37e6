export { MemberGroup } from './MemberGroup';
