import './console';
import './liveMatch';
import './ownMatch';
import './stuckReports';
