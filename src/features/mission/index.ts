export { Mission } from './chapter/Mission';
export { MissionDetail } from './detail/MissionDetail';
export { MissionCollect } from './stars/MissionCollect';
