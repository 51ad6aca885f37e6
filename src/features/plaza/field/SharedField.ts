import { Logger } from '../../../core/log/Logger';
import type { PointData } from '../../../engine/pixi';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { User } from '../../../model/User';
import { PresenceType } from '../../../names/society/plaza';
import { ScreenMasks } from '../../../town/walk/ScreenMasks';
import { WalkCamera } from '../../../town/walk/WalkCamera';
import { type Actor, WalkField } from '../../../town/walk/WalkField';
import { WalkJoystick } from '../../../town/walk/WalkJoystick';
import type { PresenceEvent, VisitorRecord } from '../records';
import type { BuildingRow } from './Building';
import { Buildings } from './Buildings';
import { NodePool } from './NodePool';
import type { Visitor } from './Visitor';

/** A field that players walk together: the user, those whom the server reports, and figures that scripts lead. */
export abstract class SharedField<Figure extends Visitor = Visitor> extends WalkField {
  /** These two are there from `build` on. */
  user!: Figure;
  camera!: WalkCamera;
  /** The other players, by their ids. */
  readonly npc = new Map<string, Figure>();
  /** Guides and performers, who may share an id with somebody in `npc`. */
  readonly extras = new Map<string, Figure>();
  readonly buildings = new Buildings(this);
  readonly factory = new NodePool(this);
  readonly masks = new ScreenMasks(this);
  readonly joystick = new WalkJoystick(this, (distance, direction) => this.user.handleMove(distance, direction));
  protected figurePrefab!: Prefab;

  constructor(name: string, canvas: Node) {
    super(name);
    this.ui = canvas;
  }

  protected abstract createFigure(record: VisitorRecord): Figure;

  /** For the user, as he stands at a place. */
  protected ownRecord({ x, y }: PointData): VisitorRecord {
    const { playerId, playerName, avatar } = User.Instance;
    return { playerId: String(playerId), playerName, avatar, x, y };
  }

  /** A figure for a script to dress and lead, in place of one that had its id. */
  protected createExtra(record: VisitorRecord): Figure {
    this.removeExtra(record.playerId);
    const figure = this.createFigure(record);
    this.extras.set(record.playerId, figure);
    return figure;
  }

  /** Makes the user's figure, and then all that waits for it. */
  protected build(user: VisitorRecord, rows: readonly BuildingRow[], limit: number, onReady: () => void): void {
    this.user = this.createFigure(user);
    this.camera = new WalkCamera(this, this.user.node, limit);
    this.camera.update(0);
    const start = () => {
      this.run(this.camera);
      onReady();
    };
    this.user.loadSkin(() => {
      this.buildings.init(rows);
      this.masks.init(() => this.joystick.init(start));
    });
  }

  /** The user or another player. */
  figureOf(playerId: string): Figure | undefined {
    return String(playerId) === this.user.data.playerId ? this.user : this.getNpc(playerId);
  }

  getNpc(playerId: string): Figure | undefined {
    return this.npc.get(String(playerId));
  }

  /** Nothing happens for somebody who is shown. */
  addOtherPlayer(record: VisitorRecord, onReady?: (figure: Figure) => void): void {
    const playerId = String(record.playerId);
    if (this.figureOf(playerId)) return;
    const figure = this.createFigure({ ...record, playerId });
    this.npc.set(playerId, figure);
    figure.loadSkin(() => onReady?.(figure));
  }

  removeNpc(playerId: string): void {
    dismiss(this.npc, String(playerId));
  }

  removeExtra(id: string): void {
    dismiss(this.extras, id);
  }

  /** Takes what the server tells of the others' coming, walking and going. */
  takePresence(event: PresenceEvent): void {
    if (event.eventType === PresenceType.role_refresh) return this.replaceAll(event.entities);
    if (event.eventType === PresenceType.role_enter) return this.welcome(event);
    const { playerId, x, y } = event;
    const onGone = event.eventType === PresenceType.role_leave ? () => this.removeNpc(playerId) : undefined;
    this.getNpc(playerId)?.addInstruction({ target: { x, y }, onGone });
  }

  /** Covers the screen until `hideMask`; only the next tap counts. */
  showFullScreenMask(onTap?: () => void): void {
    this.masks.showFullScreenMask2(onTap);
  }

  /** These two are for scripts, which end with the field: neither settles after that. */
  nextTap(): Promise<void> {
    return new Promise(tapped => this.showFullScreenMask(tapped));
  }

  wait(seconds: number): Promise<void> {
    return new Promise(over => this.delay(over, seconds));
  }

  hideMask(): void {
    this.masks.closeFullScreenMask();
  }

  override onDestroy(): void {
    this.joystick.destroy();
    this.masks.destroy();
    for (const figure of this.figures()) figure.destroy();
    this.factory.destroy();
  }

  protected *actors(): Iterable<Actor> {
    yield* this.figures();
    yield this.buildings;
  }

  private *figures(): Iterable<Figure> {
    if (this.user) yield this.user;
    yield* this.npc.values();
    yield* this.extras.values();
  }

  private welcome(record: VisitorRecord): void {
    const figure = this.getNpc(record.playerId);
    if (!figure) return this.addOtherPlayer(record);
    figure.cancelLeave();
    figure.addInstruction({ target: { x: record.x, y: record.y } });
  }

  private replaceAll(records: readonly VisitorRecord[]): void {
    const present = new Set(records.map(({ playerId }) => String(playerId)));
    for (const playerId of this.npc.keys()) if (!present.has(playerId)) this.removeNpc(playerId);
    for (const record of records) this.welcome(record);
  }
}

function dismiss(figures: Map<string, Visitor>, id: string): void {
  const figure = figures.get(id);
  if (!figure) return;
  Logger.info('[Union][field]移除npc:{} id：{}', figure.data.playerName, id);
  figures.delete(id);
  figure.destroy();
}
