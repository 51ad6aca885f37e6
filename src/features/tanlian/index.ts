export { tanlian } from './tanlian';
