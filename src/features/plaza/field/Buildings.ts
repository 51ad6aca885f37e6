import { Logger } from '../../../core/log/Logger';
import type { Box } from '../../../engine/physics/Box';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { ContactHandler } from '../../../town/walk/figure/Walker';
import type { WalkField } from '../../../town/walk/WalkField';
import type { Ability } from './Ability';
import { Building, type BuildingRow } from './Building';

const RANGES: Record<string, string> = { trigger: '响应区域', pretrigger: '提前响应区域' };

/** The buildings of a field. They come one after another, and hear what the user walks into. */
export class Buildings implements ContactHandler {
  private readonly buildings = new Map<string, Building>();

  constructor(private readonly field: WalkField) {}

  init([row, ...later]: readonly BuildingRow[]): void {
    const { field } = this;
    if (!row || field.isDestroyed) return;
    const [x, y] = row.pos;
    const next = () => this.init(later);
    const build = (prefab: Prefab) => {
      const node = field.place(prefab, row.layer, { x, y });
      node.setScale(row.scale ?? 1);
      const building = new Building(field, row, node);
      this.buildings.set(row.name, building);
      building.ability?.init();
      next();
    };
    field.resLoader.loadPrefab(row.path, row.module, build, field.ui, next);
  }

  /** None until it has loaded. */
  getBuilding(name: string): Building | undefined {
    return this.buildings.get(name);
  }

  update(dt: number): void {
    for (const { ability } of this.buildings.values()) ability?.update(dt);
  }

  handleIn(other: Box): void {
    const [ability, kind] = this.touched(other, '进入');
    if (kind === 'trigger') ability?.excuteTrigger();
    if (kind === 'pretrigger') ability?.excutePreTrigger();
  }

  handleOut(other: Box): void {
    const [ability, kind] = this.touched(other, '离开');
    if (kind === 'trigger') ability?.excuteLeaveTrigger();
    if (kind === 'pretrigger') ability?.excuteLeavePreTrigger();
  }

  /** A building's name is the fourth word of its node's, and a collider's kind the second of its own. */
  private touched({ node }: Box, how: string): [ability: Ability | undefined, kind: string] {
    const building = this.getBuilding(node.parent?.name.split('_')[3] ?? '');
    const kind = node.name.split('_')[1];
    const word = building?.data.word;
    if (word && kind in RANGES) Logger.info(`[Union][building]玩家${how}${word}${RANGES[kind]}`);
    return [building?.ability, kind];
  }
}
