export { Chest } from './Chest';
