import './boxes/itemCasualDetail';
import './boxes/itemManualDetail';
import './boxes/itemManualMixDetail';
import './boxes/itemMixShowDetail';
import './boxes/PreviewPrp';
import './ItemDetail';
import './ItemSliderDetail';
import './itemBreakDetail';
