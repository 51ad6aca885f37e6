import './MoveTo';
import './MoveTranslate';
import './ScreenTouchEventCompt';
