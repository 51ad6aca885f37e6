export { FuncOpenView } from './FuncOpenView';
