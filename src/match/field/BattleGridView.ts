import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import type { BattleEngine } from '../BattleEngine';
import { BattleUtils } from '../rules/BattleUtils';

function cellAt(prefab: Prefab, row: number, column: number): Node {
  const cell = prefab.instantiate();
  cell.name = `x:${row},y:${column}`;
  cell.setSize(BattleUtils.node_width, BattleUtils.node_height);
  cell.position = BattleUtils.converLogicPos2WorldPos(row, column);
  setLabel(cell.find('label_id'), getText('text00374', row, '\n', column));
  return cell;
}

/** For developers: the grid of the pitch, with each cell's row and column. It goes with the match's root. */
export class BattleGridView {
  init(battle: BattleEngine): void {
    battle.resLoader.loadPrefab('utils/prefab_battle_grid', GameModule.Battle, prefab => {
      for (let row = 0; row < BattleUtils.row; row++)
        for (let column = 0; column < BattleUtils.col; column++)
          battle.addChildByPath(cellAt(prefab, row, column), 'grid');
    });
  }
}
