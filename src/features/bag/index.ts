export { Bag } from './Bag';
