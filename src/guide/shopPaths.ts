const MAIN = 'Root/RootCanvas/Main';
const SHOP = `${MAIN}/window/Shop`;

/** The nodes by which the tutorials lead to the first vehicle. */
export const shopPaths = {
  entrance: `${MAIN}/popup/prefab_toparound/left_bot/btn_shop`,
  vehicleTab: `${SHOP}/shop_content/bg/btn_transport`,
  firstVehicle: `${SHOP}/shop_content/bg/transportList/view/content/1`,
  buy: `${MAIN}/dialog/prefab_shopCardDetail/btn_buy`,
  vehicleInUse: `${SHOP}/transport_head/head_bg/card`,
  back: `${SHOP}/btn_back`,
};
