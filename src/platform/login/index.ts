/** Importing this registers the views of the module. */
export { LoginView } from './LoginView';
