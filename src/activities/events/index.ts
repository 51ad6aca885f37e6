import './BaQiangRongYao';
import './CQZX';
import './Droprush';
import './DroprushRounds';
import './Empress';
import './EquipGo';
import './QiuDuiChongXin';
