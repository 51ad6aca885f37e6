/** Importing this registers the components of the module. */
export { LoginLabelAnimCompt } from './LoginLabelAnimCompt';
export { LoginSdk } from './LoginSdk';
