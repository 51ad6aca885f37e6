import './CardWall';
import './ChatShow';
import './RewardTable';
import './WidgetShow';
