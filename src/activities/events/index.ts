import './BaQiangRongYao';
import './Droprush';
import './DroprushRounds';
import './Empress';
import './QiuDuiChongXin';
import './scoreEvents';
