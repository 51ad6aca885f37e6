export { EquipShopMain } from './EquipShopMain';
export { EquipBreakResult } from './results/EquipBreakResult';
export { EquipNumResult } from './results/EquipNumResult';
export { EquipUpStarResult } from './results/EquipUpStarResult';
export { EquipConfirm } from './wear/EquipConfirm';
export { EquipDetail } from './wear/EquipDetail';
export { EquipListView } from './wear/EquipListView';
