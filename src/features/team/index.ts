export { HeadChange } from './HeadChange';
export { SettingDialog } from './settings/SettingDialog';
export { TeamView } from './TeamView';
