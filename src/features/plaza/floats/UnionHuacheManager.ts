import { getText } from '../../../core/text/LanguageMgr';
import { setRichText } from '../../../core/view/widgets';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import { chestHeight } from '../chests/spreadChests';
import { tenthsBetween } from '../field/chance';
import type { FloatRecord } from '../records';
import type { UnionField } from '../street/UnionField';

const PREFAB = 'prefab_union_huache';
const MOST_AT_ONCE = 18;
/** Floats come from beyond the street's right end, and go beyond its left. */
const FAR = 5000;
const BANNER_BONE = 'root/bone/che/qi/zi';
/** In seconds; no chests fall in the first and last `quiet` ones. */
const CROSSING = { shortest: 60, longest: 75, quiet: 7 };
const SCATTER = 50;

/** The parade: floats cross the street one after another, and each drops its chests on the way. */
export class UnionHuacheManager {
  private readonly wait: FloatRecord[] = [];
  private onStreet = 0;

  constructor(private readonly field: UnionField) {}

  add(floats: readonly FloatRecord[]): void {
    this.wait.push(...floats);
    this.createCar();
  }

  private createCar(): void {
    const record = this.onStreet < MOST_AT_ONCE && this.wait.shift();
    if (!record) return;
    this.onStreet++;
    this.field.factory.get(PREFAB, GameModule.Union, node => {
      dress(node, record);
      this.drive(node, record);
      this.createCar();
    });
  }

  private drive(node: Node, record: FloatRecord): void {
    const { field } = this;
    const { shortest, longest, quiet } = CROSSING;
    const seconds = tenthsBetween(shortest, longest);
    const arrive = () => {
      field.factory.return(PREFAB, node);
      this.onStreet--;
      this.createCar();
    };
    node.setPosition(FAR, Math.round(chestHeight()));
    field.addChild(node, WalkLayer.mid_mid);
    tween(node).to(seconds, { x: -FAR }).call(arrive).start();
    field.delay(() => this.dropChests(node.x, record), tenthsBetween(quiet, seconds - quiet));
  }

  private dropChests(x: number, { chestNum, chestQuality, cost }: FloatRecord): void {
    for (let left = chestNum; left > 0; left--)
      this.field.chests.add({ type: chestQuality, cost, x: x + tenthsBetween(-SCATTER, SCATTER), y: chestHeight() });
  }
}

function dress(node: Node, { carQuality, playerName }: FloatRecord): void {
  const spine = node.find('huache')!.get(Skeleton)!;
  const animation = `idle${carQuality}`;
  spine.configure({ skin: animation, animation });
  spine.follow(BANNER_BONE, node.find('hengfu')!);
  setRichText(node.find('hengfu/rich_content'), getText('text01101', escapeText(playerName)));
}
