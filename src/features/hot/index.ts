export { Hot } from './Hot';
