/** Importing this registers the views of the module. */
export { MainView } from './MainView';
