export { GoodReview } from './GoodReview';
