const MAIN = 'Root/RootCanvas/Main';

/** The layers of the main scene. */
export const [UI, WINDOW, POPUP, DIALOG, PANELS, RESULT] = [
  'ui',
  'window',
  'popup',
  'dialog',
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
export const CARD = `${DIALOG}/prefab_commonRoleDetail/window`;

export const SQUAD_LIST = `${SQUAD}/table_view/view/content`;
export const LEVEL_UP = `${CARD}/upLevel/btn_upLevel`;
