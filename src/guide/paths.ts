const MAIN = 'Root/RootCanvas/Main';

/** The layers of the main scene. */
export const [UI, WINDOW, POPUP, DIALOG, NOTIFY, PANELS, RESULT] = [
  'ui',
  'window',
  'popup',
  'dialog',
  'notify',
  'battleLayer2',
  'battleLayer3',
].map(layer => `${MAIN}/${layer}`);

/** Screens that several guides lead through. */
export const NAV = `${POPUP}/prefab_topnav`;
export const HUD = `${POPUP}/prefab_toparound`;
export const EDITOR = `${POPUP}/prefab_embattle`;
export const SQUAD = `${WINDOW}/prefab_role`;
export const CAMPAIGN = `${WINDOW}/prefab_mission`;
export const HUB = `${WINDOW}/prefab_bisaiEnter/pages`;
export const LEAGUE = `${WINDOW}/match/main`;
export const LADDER = `${WINDOW}/prefab_rankMain/bg`;
export const SHOP = `${WINDOW}/Shop`;
export const CARD = `${DIALOG}/prefab_commonRoleDetail/window`;

export const SQUAD_LIST = `${SQUAD}/table_view/view/content`;
export const LEVEL_UP = `${CARD}/upLevel/btn_upLevel`;
export const LEAGUE_CLAIM = `${DIALOG}/prefab_activityMix/content/prefab_leagueopen/window/reward/intro/btnGet`;

/** The nodes by which the tutorials lead to the first vehicle. */
export const shopPaths = {
  entrance: `${HUD}/left_bot/btn_shop`,
  vehicleTab: `${SHOP}/shop_content/bg/btn_transport`,
  firstVehicle: `${SHOP}/shop_content/bg/transportList/view/content/1`,
  buy: `${DIALOG}/prefab_shopCardDetail/btn_buy`,
  vehicleInUse: `${SHOP}/transport_head/head_bg/card`,
  back: `${SHOP}/btn_back`,
};
