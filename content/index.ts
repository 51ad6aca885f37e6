export { contentSource } from './source/contentSource';
