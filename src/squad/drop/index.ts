export { DropView } from './DropView';
export { BaZhuDrop } from './overlord/BaZhuDrop';
export { DropLinePropView } from './panels/DropLinePropView';
export { DropLineView } from './panels/DropLineView';
export { DropPropView } from './panels/DropPropView';
export { DropRecord } from './panels/DropRecord';
export { Activity_Brazilpre, Activity_Justarpre } from './wish/families';
export { PlayerSelectView } from './wish/PlayerSelectView';
