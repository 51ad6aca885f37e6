import './CardWall';
import './MessageShow';
import './ChatShow';
import './RewardTable';
import './WidgetShow';
