import { BrazilStructure, StructureType } from '../../src/names/town';

/** What the town's structures are called, on their signs and in the server's news. */
export const structureNames: Readonly<Record<number, string>> = {
  [StructureType.field]: '球场',
  [StructureType.ticket]: '售票处',
  [StructureType.grandStand1]: '西看台',
  [StructureType.grandStand2]: '北看台',
  [StructureType.grandStand3]: '主看台',
  [StructureType.fanShop]: '球迷商店',
  [StructureType.restaurant]: '餐厅',
  [StructureType.fitnessroom]: '健身房',
  [BrazilStructure.barbecue]: '烤肉摊',
  [BrazilStructure.video]: '录像厅',
  [BrazilStructure.qiuyi]: '球衣工坊',
};
