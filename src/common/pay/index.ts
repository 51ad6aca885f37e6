import '../../platform/advert/AdvertCompt';
import './PayCostCompt';
import './AdvertAlertCompt';
