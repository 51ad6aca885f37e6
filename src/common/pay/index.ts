import '../../platform/advert/AdvertCompt';
import './PayCostCompt';
