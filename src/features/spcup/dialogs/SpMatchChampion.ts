import { ChampionsDialog } from '../../../common/tournament/entry/ChampionsDialog';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { GameConst } from '../../../model/const/GameConst';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import type { CupChampion } from '../records';

/** The managers who have won the cups. Both generations open it. */
export class SpMatchChampion extends ChampionsDialog<CupChampion> {
  protected fetch(done: (list: CupChampion[]) => void): void {
    Network.Instance.send(Actions.SPCupGetHistoryChampionInfo, ({ data }) => done(data.list));
  }

  protected describe({ playerInfo }: CupChampion): CupChampion['playerInfo'] {
    return playerInfo;
  }

  protected showPicture(slot: Node, champion?: CupChampion): void {
    const head = slot.find('head/view/pic')!;
    head.active = !!champion;
    setShown(slot.find('head/none'), !champion);
    if (champion) CardFactory.Instance.setAvatarHead(head, champion.playerInfo.avatar || GameConst.default_avatar);
  }
}

registerComponent('SpMatchChampion', SpMatchChampion);
