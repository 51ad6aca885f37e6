export { BisaiEnter } from './BisaiEnter';
