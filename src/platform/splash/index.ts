/** Importing this registers the views of the module. */
export { SplashView } from './SplashView';
