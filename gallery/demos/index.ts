import './CardWall';
import './MessageShow';
import './RankShow';
import './ShapeShow';
import './WidgetShow';
