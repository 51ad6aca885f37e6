import './achievements';
import './routineTasks';
