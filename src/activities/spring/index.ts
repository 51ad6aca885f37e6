import './CNYShop';
import './CNYSign';
import './CNYbainian';
import './FirecrackerPacks';
import './PeakSummer';
import './RankRedbag';
import './SpringTianMa';
import './SpringTianMaPreview';
