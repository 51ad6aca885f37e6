import './ItemCell';
import './ListViewCtrl';
import './LoopList';
import './ShowNode';
