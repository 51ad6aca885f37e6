import './ActivityMix';
import './BuildTeam';
import './LeagueOpen';
