export { CityGecaoProgress } from './CityGecaoProgress';
