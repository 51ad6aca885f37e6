export { RankView } from './RankView';
