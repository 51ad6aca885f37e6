import { getText } from '../../core/text/LanguageMgr';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { CardRecord, Roster } from '../../model/records/squad/CardRecord';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { RecordList } from '../screen/RecordList';
import { WindowDialog } from '../screen/WindowDialog';
import { askThen } from '../tips/askThen';
import { toast } from '../tips/toast';

/** Its wearer first, then who wears none; among those, who is old enough, then by quality and stars. */
const rankOf = ({ quality, star, memberLv, numberSkill }: CardRecord, skillId: number, leastLv: number) =>
  1000 * quality +
  100 * star +
  10_000 * Number(memberLv >= leastLv) +
  100_000 * Number(!numberSkill) +
  1_000_000 * Number(numberSkill === skillId);

/** The players who may wear one number. */
export class ClothTotalRoleView extends WindowDialog {
  declare args: [positions: string[], skillId: number, list: { updateInfo(): void }];
  protected override readonly settings = { grows: true };
  private leastLv = 0;

  protected onOpen(): void {
    const [positions, skillId] = this.args;
    const fill = (cell: Node, card: CardRecord) => this.fill(cell, card);
    const list = new RecordList(this, 'window/ItemList', 'role/cloth/prefab_roleNode', fill);
    const show = ({ data }: { data: Roster }) => {
      const rank = (card: CardRecord) => rankOf(card, skillId, data.limitNumberSkillLv);
      const fitting = data.memberList.filter(({ memberType }) => positions.includes(`${memberType}`));
      this.leastLv = data.limitNumberSkillLv;
      list.show(fitting.sort((a, b) => rank(b) - rank(a)));
    };
    Network.Instance.send(Actions.MemberInfo, this.whileOpen(show));
  }

  private fill(cell: Node, card: CardRecord): void {
    const isTooLow = card.memberLv < this.leastLv;
    CardFactory.Instance.setCard(cell.find('card')!, card, null, false, false, true);
    this.setLabel(cell.find('label_name'), card.name);
    this.setShown(cell.find('hasOn'), !!card.numberSkill);
    this.setShown(cell.find('unlock'), isTooLow);
    this.setLabel(cell.find('unlock/txt'), getText('text00595', this.leastLv));
    this.onClickNode(cell, () => isTooLow || this.choose(card));
  }

  private choose({ numberSkill, playerMemberId }: CardRecord): void {
    const [, skillId, list] = this.args;
    const worn = () => {
      list.updateInfo();
      this.handleClose();
    };
    const wear = () => Network.Instance.send(Actions.EquipNumberSkill, worn, playerMemberId, skillId);
    if (numberSkill === skillId) toast('text00596');
    else if (numberSkill) askThen(getText('text01244'), wear);
    else wear();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:role/cloth/prefab_clothTotalRoleView': ClothTotalRoleView['args'];
  }
}
registerComponent('ClothTotalRoleView', ClothTotalRoleView);
