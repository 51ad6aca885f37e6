import { ChampionsDialog } from '../../../common/tournament/entry/ChampionsDialog';
import { showEmblem } from '../../../common/tournament/teams';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { Actions, Network } from '../../../net/Network';
import type { LeagueChampion } from '../records';

/** The clubs that have won the league. */
export class KfMatchChampion extends ChampionsDialog<LeagueChampion> {
  protected fetch(done: (list: LeagueChampion[]) => void): void {
    Network.Instance.send(Actions.ClGetHistoryChampionInfo, ({ data }) => done(data.list));
  }

  protected describe(champion: LeagueChampion): LeagueChampion {
    return champion;
  }

  protected showPicture(slot: Node, champion?: LeagueChampion): void {
    setShown(slot.find('pic'), !!champion);
    if (champion) showEmblem(slot.find('pic'), champion);
  }
}

registerComponent('KfMatchChampion', KfMatchChampion);
