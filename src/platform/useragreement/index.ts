/** Importing this registers the views of the module. */
export { UserAgreement } from './UserAgreement';
