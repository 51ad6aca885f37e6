import { core } from '../../core/core';
import { EventMessage } from '../../core/EventMessage';
import { gcore } from '../../core/gcore';
import type { StructureRecord } from '../../model/records/StructureRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { Actions, Network } from '../../net/Network';
import type { CityView } from '../city/CityView';
import { BaseBuildingStructure } from './BaseBuildingStructure';
import { structuresOfTown } from './CityStructureConst';

/** The club's structures in the street, kept as the server has them. */
export class CityBuildingStructure {
  private readonly buildingStructures = new Map<number, BaseBuildingStructure>();

  constructor(private readonly town: CityView) {}

  /** `onReady` runs once, when all of them stand. */
  init(onReady: () => void): void {
    if (gcore.config.isSoloMode || !User.Instance.isFuncOpen(FuncId.Struct)) return onReady();
    // The town waits for the answer, so the question must outlast a broken connection. After a refusal it has no structures.
    Network.Instance.safeAsk(
      Actions.GetStructureInfo,
      this.town.whileThere(({ data }) => this.create(data.structureList ?? [], onReady)),
      this.town.whileThere(onReady),
    );
  }

  getBuilding(type: number): BaseBuildingStructure | undefined {
    return this.buildingStructures.get(type);
  }

  event_updateStructure(): void {
    Network.Instance.send(
      Actions.GetStructureInfo,
      this.town.whileThere(({ data }) => {
        for (const record of data.structureList) this.getBuilding(record.type)?.update(record);
      }),
    );
  }

  destroy(): void {
    core.message.offOwner(this);
    for (const structure of this.buildingStructures.values()) structure.destroy();
    this.buildingStructures.clear();
  }

  private followStory(): void {
    if ([...this.buildingStructures.values()].some(({ isOverdue }) => isOverdue)) this.event_updateStructure();
  }

  /** One that the server does not tell of is left out. */
  private create(records: StructureRecord[], onReady: () => void): void {
    const structures = structuresOfTown().entries.flatMap(entry => {
      const record = records.find(({ type }) => type === entry.type);
      return record ? [new BaseBuildingStructure(entry, record, this.town)] : [];
    });
    let missing = structures.length;
    if (missing === 0) return onReady();
    for (const structure of structures)
      structure.init(() => {
        this.buildingStructures.set(structure.type, structure);
        if (--missing > 0) return;
        for (const event of [
          EventMessage.GAME_POPPANEL,
          Events.Event_FreshStructureInfo,
          Events.Event_Reconnect,
        ] as const)
          core.message.on(event, this.event_updateStructure, this);
        core.message.on(Events.Event_Update_Task, this.followStory, this);
        onReady();
      });
  }
}
