export { GotoBrazil } from './GotoBrazil';
