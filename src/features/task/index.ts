export { TaskView } from './TaskView';
