export { CangPin } from './CangPin';
export { CangPinFHLX } from './CangPinFHLX';
export { DropCollect } from './DropCollect';
