import './DLSBuyLv';
import './DLSpass';
import './MatchPass';
import './RankPassMix';
import './WarOrder';
import './WorldCupOrder';
import './ZiYuanPass';
