import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import { Factory } from '../../../widgets/cards/Factory';
import { Door } from '../field/Door';
import type { PlazaRank } from '../records';
import type { UnionField } from '../street/UnionField';

const PLACES = [1, 2, 3, 4, 5];
const NAME = { x: -99.8, alone: -4.9, overServer: 13.7 };

/** The notice board with the five who have sent the most floats. */
export class UnionAbilityNotice extends Door<UnionField> {
  override init(): void {
    Network.Instance.send(
      Actions.UnionGetHuacheRank,
      this.field.whileThere(({ data }) => {
        for (const place of PLACES) fillRow(this.node.find(`rank${place}`)!, data.rankInfo[place - 1]);
      }),
    );
  }

  protected enter(): void {
    void gcore.uiMgr.openUI('prefab_rankhuache', GameModule.RankHuache);
  }
}

function fillRow(row: Node, entry?: PlazaRank): void {
  row.active = !!entry;
  if (!entry) return;
  const { playerId, playerName, rankValue, vipLv, reward, serverName } = entry;
  setLabel(row.find('label_name'), playerName ?? playerId);
  setLabel(row.find('label_score'), rankValue);
  if (!playerName) return;
  for (const part of ['sprite_vip', 'label_vip']) setShown(row.find(part), (vipLv ?? -1) > -1);
  setLabel(row.find('label_vip'), vipLv ?? '');
  if (reward?.length) Factory.Instance.createCardNode(reward[0], row.find('reward'), true);
  setLabel(row.find('label_server'), serverName ? getText('text00413', serverName) : '');
  row.find('label_name')!.setPosition(NAME.x, serverName ? NAME.overServer : NAME.alone);
}
