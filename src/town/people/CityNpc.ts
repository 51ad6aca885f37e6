import { StructureType } from '../../names/town';
import { CityFSMState, CityPlayerAnim } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import { isTaskDone } from '../street/taskProgress';
import type { OnFigure } from './FigureRegistry';

/** Where and how one of the cast stands. */
interface Placement {
  pos: [x: number, y: number];
  facesLeft?: true;
  /** Once this main task is done, he is in the town from its start. */
  initTask?: number;
  /** These two count only at the start. */
  state?: CityFSMState;
  anim?: string;
  /** Works in the street's kitchen, until the restaurant has outgrown it. */
  isCook?: true;
}

const ON_THE_PITCH: Placement = { pos: [-814, 378] };
const COOK = { initTask: 2005, anim: CityPlayerAnim.work_idle, isCook: true } as const;

const placements = new Map<string, Placement>([
  ['bsgastow', ON_THE_PITCH],
  ['gastow', ON_THE_PITCH],
  ['brolund', { pos: [200, 100], initTask: 4004, state: CityFSMState.guideFollow }],
  ['voridudi', { ...ON_THE_PITCH, initTask: 1004 }],
  ['qiumi', ON_THE_PITCH],
  ['jizhe', ON_THE_PITCH],
  ['laoban', ON_THE_PITCH],
  ['mimei', ON_THE_PITCH],
  ['hesmar', { pos: [-691, 489], facesLeft: true, initTask: 2004 }],
  ['nubrik', { pos: [-849, 485], initTask: 2006 }],
  ['sevtan', { pos: [-697, 325], initTask: 2006 }],
  ['folmet', { pos: [-2460, 310], facesLeft: true, ...COOK }],
  ['pirwalt', { pos: [-2145, 296], ...COOK }],
]);

/** Puts the cast in their places. */
export class CityNpc {
  constructor(private readonly town: CityView) {}

  /** Places those whom the story has brought so far. With nobody to place, `onPlaced` does not run. */
  init(onPlaced: () => void): void {
    const present = [...placements].filter(([, row]) => row.initTask && isTaskDone(row.initTask) && this.isWanted(row));
    let missing = present.length;
    for (const [key, { anim, state }] of present)
      this.addGuideNpc(key, npc => {
        if (anim) npc.playAnim(anim, true);
        if (state !== undefined) npc.restartState(state);
        if (--missing === 0) onPlaced();
      });
  }

  /** Nothing happens for a key without a place, and for cooks who are no longer needed. */
  addNpc(key: string, onReady?: OnFigure, isForced?: boolean): void {
    const row = placements.get(key);
    if (row && this.isWanted(row)) this.addGuideNpc(key, onReady, isForced);
  }

  /** Brings the cooks, too. */
  addGuideNpc(key: string, onReady?: OnFigure, isForced?: boolean): void {
    const row = placements.get(key);
    if (!row) return;
    const [x, y] = row.pos;
    const place: OnFigure = npc => {
      npc.setPos({ x, y });
      if (row.isCook) npc.closeCollider();
      if (row.facesLeft) npc.face(false);
      onReady?.(npc);
    };
    this.town.addNpc({ skin: key }, place, isForced);
  }

  private isWanted({ isCook }: Placement): boolean {
    // Above its first level the restaurant needs no cooks in the street.
    return !isCook || (this.town.cityBuildingStructure.getBuilding(StructureType.restaurant)?.info.level ?? 0) <= 1;
  }
}
