/** Importing this registers every list. */
import './ItemCell';
import './ListView';
import './ListView2';
import './ListView3';
import './ListViewCtrl';
import './ListViewItem';
import './LoopList';
import './ShowNode';
