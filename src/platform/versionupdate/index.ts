/** Importing this registers the views of the module. */
export { VersionUpdate } from './VersionUpdate';
