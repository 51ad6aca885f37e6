export { SocializeView } from './SocializeView';
export { ShareDrop } from './shares/ShareDrop';
export { ShareEquip } from './shares/ShareEquip';
