import { core } from '../../../core/core';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { PLAZA_STREET } from '../../../names/society/plaza';
import { Decorations } from '../../../town/walk/Decorations';
import type { Actor } from '../../../town/walk/WalkField';
import { UnionBoxManager } from '../chests/UnionBoxManager';
import { SharedField } from '../field/SharedField';
import { UnionHuacheManager } from '../floats/UnionHuacheManager';
import type { UnionGuide } from '../guides/UnionGuide';
import type { VisitorRecord } from '../records';
import { buildingRows } from './buildingRows';
import { plazaSkins } from './plazaSkins';
import type { UnionData } from './UnionData';
import { UnionPlayer } from './UnionPlayer';

/** The plaza's street with all that walks, stands and lies in it. */
export class UnionField extends SharedField<UnionPlayer> {
  readonly chests = new UnionBoxManager(this);
  readonly floats = new UnionHuacheManager(this);
  readonly mods = new Decorations(this, plazaSkins);
  /** The tutorial's script, while one runs. */
  guide?: UnionGuide;

  constructor(
    canvas: Node,
    readonly association: UnionData,
  ) {
    super('UnionField', canvas);
  }

  init(start: PointData, onReady: () => void): void {
    this.loadPrefab('prefab_union_player', GameModule.Union, prefab => {
      this.figurePrefab = prefab;
      this.build(this.ownRecord(start), buildingRows(this), PLAZA_STREET.limit, onReady);
      this.showOwnTitle();
      core.message.on(Events.Event_PlayerRoleUpdate, this.showOwnTitle, this);
    });
  }

  /** From now on, buildings and chests react to the user. */
  listenToUser(): void {
    const { buildings, chests } = this;
    this.user.setCollider({
      handleIn: other => {
        const [kind, id] = other.node.parent?.name.split('_') ?? [];
        if (kind === 'box') chests.getReward(Number(id));
        else buildings.handleIn(other);
      },
      handleOut: other => buildings.handleOut(other),
    });
  }

  override addOtherPlayer(record: VisitorRecord): void {
    super.addOtherPlayer(record, figure => record.role && figure.showTitle(record.role));
  }

  /** Brings in one of the story's cast. */
  addGuideNpc(record: VisitorRecord, skin: string, onReady: (figure: UnionPlayer) => void): void {
    const figure = this.createExtra(record);
    figure.loadCast(skin, () => onReady(figure));
  }

  override onDestroy(): void {
    // What he has thrown in counts, also when he goes from the booth by the bar.
    this.buildings.getBuilding('donate')?.ability?.excuteLeaveTrigger();
    this.chests.destroy();
    super.onDestroy();
  }

  protected createFigure(record: VisitorRecord): UnionPlayer {
    return new UnionPlayer(this, record, this.figurePrefab);
  }

  protected override *actors(): Iterable<Actor> {
    yield* super.actors();
    yield this.chests;
  }

  private showOwnTitle(): void {
    this.user.showTitle(User.Instance.playerRole);
  }
}
