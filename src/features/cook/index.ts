export { FridgeView } from './FridgeView';
