import { BaseNode } from '../../core/view/BaseNode';
import { setLabel } from '../../core/view/widgets';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { newCard } from './newCard';
import { showOrHide } from './pictures';

/** Makes small rewards without frame: a number, and a picture for gold. Whoever wants all kinds takes item cards. */
export class RewardFactory extends BaseNode {
  private itemPrefab: Prefab | null = null;

  constructor() {
    super('RewardFactory');
  }

  init(): void {
    this.loadPrefab('prefab_reward_node', GameModule.Common, prefab => {
      this.itemPrefab = prefab;
    });
  }

  create({ dropType, pic, num }: ItemRecord, parent: Node): Node {
    const reward = parent.addChild(newCard(this.itemPrefab, this));
    setLabel(reward.find('label_num'), num ?? '');
    const path = dropType === DropTypes.Gold && `texture/res/sprite_${pic}`;
    showOrHide(this, reward.find('sprite_reward'), path, GameModule.Common);
    return reward;
  }
}
