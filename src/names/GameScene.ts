/** Prefab scenes; the value names the root node of the scene's layers. */
export const GameScene = {
  Login: 'Login',
  LoginSdk: 'LoginSdk',
  Main: 'Main',
  Splash: 'Splash',
  VersionUpdate: 'VersionUpdate',
  SwitchServerScene: 'SwitchServerScene',
} as const;
export type GameScene = (typeof GameScene)[keyof typeof GameScene];
