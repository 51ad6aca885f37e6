export { CityTask } from './CityTask';
