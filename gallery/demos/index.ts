import './CardWall';
import './WidgetShow';
