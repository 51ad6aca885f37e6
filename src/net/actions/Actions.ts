import { accountActions } from './account';
import { activitiesActions } from './activities';
import { associationActions } from './association';
import { clubLeagueActions } from './clubLeague';
import { clubsActions } from './clubs';
import { competitionsActions } from './competitions';
import { cupsActions } from './cups';
import { drawsActions } from './draws';
import { homeActions } from './home';
import { liveMatchesActions } from './liveMatches';
import { matchesActions } from './matches';
import { pushActions } from './pushes';
import { shopsActions } from './shops';
import { socialActions } from './social';
import { squadActions } from './squad';
import { worldCupActions } from './worldCup';

/**
 * Every command that the client sends over its game connection and every push that it hears.
 * Records are shared: `changeServerType` of `Network` re-points one for all its senders.
 */
export const Actions = {
  ...accountActions,
  ...squadActions,
  ...homeActions,
  ...drawsActions,
  ...shopsActions,
  ...activitiesActions,
  ...matchesActions,
  ...competitionsActions,
  ...clubLeagueActions,
  ...liveMatchesActions,
  ...cupsActions,
  ...worldCupActions,
  ...socialActions,
  ...clubsActions,
  ...associationActions,
  ...pushActions,
};
