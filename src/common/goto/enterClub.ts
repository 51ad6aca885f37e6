import { gcore } from '../../core/gcore';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';

/** What the club's screen opens over its first page. */
export enum ClubPage {
  rentals = 1,
  tasks = 2,
}

interface ClubEntry {
  page?: ClubPage;
  /** First of all, when the server has answered. */
  answered?: () => void;
  /** For a player who has a club: before its screen is asked for, and after. */
  before?: () => void;
  after?: () => void;
  /** In place of the list of clubs to join. */
  withoutClub?: () => void;
}

const openClubList = () => void gcore.uiMgr.openUI('view/prefab_enter', GameModule.UnionTeam);

/** Asks the server for the player's club, and opens its screen. */
export function enterClub({ page, answered, before, after, withoutClub = openClubList }: ClubEntry = {}): void {
  Network.Instance.send(Actions.ClubGetInfo, ({ data }) => {
    answered?.();
    if (!data.hasClub) return withoutClub();
    before?.();
    void gcore.uiMgr.openUI('view/prefab_club', GameModule.UnionTeam, null, data, page);
    after?.();
  });
}
