export { PayPrivilegeView } from './PayPrivilegeView';
export { PayView } from './PayView';
