export { GoldShopView } from './gold/GoldShopView';
export { ShopCardDetail } from './ShopCardDetail';
export { ShopView } from './ShopView';
