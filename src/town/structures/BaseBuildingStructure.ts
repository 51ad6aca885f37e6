import { BaseNode } from '../../core/view/BaseNode';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { StructureRecord } from '../../model/records/StructureRecord';
import { GameModule } from '../../names/GameModule';
import { BrazilStructure, StructureType } from '../../names/town';
import { CityLayer } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import { isTaskDone } from '../street/taskProgress';
import { type StructureConfig, structuresOfTown } from './CityStructureConst';
import { Construction } from './Construction';
import { BarbecueView } from './views/BarbecueView';
import { FanShopView } from './views/FanShopView';
import { FieldView } from './views/FieldView';
import { QiuyiView } from './views/QiuyiView';
import { RestaurantView } from './views/RestaurantView';
import { TicketView } from './views/TicketView';
import type { TypeView } from './views/TypeView';
import { VideoView } from './views/VideoView';

const TYPE_VIEWS: Partial<Record<number, new (structure: BaseBuildingStructure) => TypeView>> = {
  [StructureType.field]: FieldView,
  [StructureType.ticket]: TicketView,
  [StructureType.fanShop]: FanShopView,
  [StructureType.restaurant]: RestaurantView,
  [BrazilStructure.barbecue]: BarbecueView,
  [BrazilStructure.video]: VideoView,
  [BrazilStructure.qiuyi]: QiuyiView,
};

/** They stand behind the pitch, which lies among the buildings. */
const FAR_STANDS: number[] = [StructureType.grandStand2, StructureType.grandStand3];
const LEVELS = [1, 2, 3];
/** A ticket office that a main task reveals is as wide as one of this level. */
const REVEALED_FOOTPRINT = 2;

/** One structure in the street: its picture by level, its building site, and what its type adds. */
export class BaseBuildingStructure extends BaseNode {
  readonly type: number;
  /** These are there once it has reported ready. */
  ui!: Node;
  buildingNode!: Node;
  view?: TypeView;
  private construction!: Construction;
  private wasRevealed = false;

  constructor(
    readonly configInfo: StructureConfig,
    public info: StructureRecord,
    readonly town: CityView,
  ) {
    super('BaseBuildingStructure');
    this.type = configInfo.type;
  }

  get fanShopView(): FanShopView | undefined {
    return this.view instanceof FanShopView ? this.view : undefined;
  }

  /** No main task keeps it out of sight any more. */
  get isRevealed(): boolean {
    const { showBuildingTask } = this.configInfo;
    return showBuildingTask === undefined || isTaskDone(showBuildingTask);
  }

  /** The story has revealed it since it was last drawn. */
  get isOverdue(): boolean {
    return this.isRevealed && !this.wasRevealed;
  }

  init(onReady: () => void): void {
    const { buildingName, layer, pos } = this.configInfo;
    this.town.spawn(`city/mid/structure/prefab_${buildingName}`, layer, pos, ui => {
      const View = TYPE_VIEWS[this.type];
      this.ui = ui;
      this.buildingNode = ui.find('sprite_building')!;
      setShown(ui.find('reward'), false);
      this.construction = new Construction(this);
      this.view = View && new View(this);
      this.setBuilding();
      onReady();
    });
  }

  update(record: StructureRecord): void {
    const { level } = this.info;
    this.info = record;
    // While the game sleeps, the work that it shows stands still, and the server's doesn't.
    if (record.level > level) this.construction.finish?.();
    this.setBuilding();
  }

  upGradeStructure(): void {
    this.construction.upgrade();
  }

  setLvUp(): void {
    this.construction.showSign();
  }

  /** `trigger` is what the user has walked into. */
  getTicketReward(trigger: Node): void {
    if (this.view instanceof TicketView) this.view.collect(trigger);
  }

  showStructure(): void {
    this.ui.active = true;
  }

  hideStructure(): void {
    this.ui.active = false;
  }

  override onDestroy(): void {
    this.ui?.destroy();
  }

  /** The type's view comes last: what it hides stays hidden. */
  private setBuilding(): void {
    this.wasRevealed = this.isRevealed;
    this.showPicture();
    this.showFootprint();
    this.construction.showSign();
    this.construction.resume();
    this.view?.setView();
  }

  private showPicture(): void {
    const { ui, buildingNode, configInfo } = this;
    const { level, pic } = this.info;
    const isFar = FAR_STANDS.includes(this.type);
    if (isFar) buildingNode.setParent(ui, { keepWorld: true });
    ui.position = configInfo.posAtLevel?.[level] ?? configInfo.pos;
    if (isFar) buildingNode.setParent(this.town.layer(CityLayer.back), { keepWorld: true });
    buildingNode.active = level > 0 && !configInfo.isHidePic && this.isRevealed;
    const path = `${structuresOfTown().pictures}/mid/structure/building/sprite_${pic}/spriteFrame`;
    if (buildingNode.active) this.setSpriteFrameWithNoActive(buildingNode, path, GameModule.Main);
  }

  private showFootprint(): void {
    const { level } = this.info;
    const isRevealedOffice = this.type === StructureType.ticket && this.configInfo.showBuildingTask;
    const solid = level > 0 && isRevealedOffice ? REVEALED_FOOTPRINT : level;
    for (const each of LEVELS) setShown(this.ui.find(`buildingCollider/lv${each}`), each === solid && this.isRevealed);
    if (this.type !== StructureType.fitnessroom) return;
    setShown(this.ui.find('collider_1'), true);
    setShown(this.ui.find('collider_brazil'), false);
  }
}
