import './MoveTo';
import './MoveTranslate';
import './ScreenTouchEventCompt';
import './DrawMeshSector';
import './MoveRigidBody';
import './NavLine';
