import './ActivityMix';
import './BuildTeam';
import './LeagueOpen';
import './LeagueView';
import './LeagueView2';
import './RushMatch';
