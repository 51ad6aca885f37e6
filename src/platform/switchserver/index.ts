/** Importing this registers the views of the module. */
export { SwitchServer } from './SwitchServer';
