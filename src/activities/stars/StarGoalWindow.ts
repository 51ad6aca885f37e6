import { fillStateCard } from '../../common/claim/fillSlots';
import { hasClaimable } from '../../common/claim/taskRow';
import { RecordList } from '../../common/screen/RecordList';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { ActivityWindow } from '../frame/ActivityWindow';
import type { StarGoal, StarGoalsInfo } from './records';

/** Goals for owning certain players with so many stars. A tap on a glowing reward claims all that are reached. */
export abstract class StarGoalWindow extends ActivityWindow<StarGoalsInfo> {
  protected abstract readonly cell: string;
  protected goals!: RecordList<StarGoal>;

  protected onOpen(): void {
    this.goals = new RecordList(this, 'window/tableview', this.cell, (row, goal) => this.fillGoal(row, goal));
  }

  protected override hasTip({ starList }: StarGoalsInfo): boolean {
    return hasClaimable(starList);
  }

  protected abstract titleOf(goal: StarGoal): string;

  /** Whether a player's card has its tick. */
  protected abstract isTicked(player: StarGoal['condition'][number], goal: StarGoal): boolean;

  protected abstract claimAll(): void;

  private fillGoal(row: Node, goal: StarGoal): void {
    setLabel(row.find('txtName'), this.titleOf(goal));
    for (const [index, card] of row.find('rewards')!.children.entries())
      fillStateCard(card, goal.reward[index], goal.state, () => this.claimAll());
    for (const [index, slot] of row.find('roles')!.children.entries()) {
      const player = goal.condition[index];
      slot.active = !!player;
      if (!player) continue;
      CardFactory.Instance.setCommonRoleCard(slot.find('roleCard')!, player, false, true, true);
      for (const mark of ['has', 'roleCard/mask']) setShown(slot.find(mark), this.isTicked(player, goal));
    }
  }
}
