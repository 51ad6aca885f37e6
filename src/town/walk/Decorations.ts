import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import type { WalkField } from './WalkField';
import { WalkLayer } from './WalkLayer';

/** Up to this stage the street stays as the story needs it. */
const LAST_PLAIN_STAGE = 101;

/** One change of a field for a season: another picture, something added, or something hidden. */
export type Decoration =
  | { node: string; bg: string }
  | { building: string; module: string; layer: string; pos: [x: number, y: number]; scale: number }
  | { hide: string };

const repaint = (node: string, name: string): Decoration => ({ node, bg: `textures/mods/spring/${name}/spriteFrame` });

/** An ornament of the spring festival. */
export const festive = (
  name: string,
  x: number,
  y: number,
  scale: number,
  layer: string = WalkLayer.mid_mid,
): Decoration => ({
  building: `city/mods/spring/prefab_${name}`,
  module: GameModule.Main,
  layer,
  pos: [x, y],
  scale,
});

/** Sky, distance, floor and foreground of any street at the spring festival. */
export const springScenery: readonly Decoration[] = [
  repaint('front/sprite_bg', 'sprite_map_frontbg'),
  repaint('back/sprite_cao', 'sprite_mod_backbg'),
  repaint('back/sprite_bg', 'sprite_mod_backbg2'),
  repaint('back/sprite_bg2', 'sprite_mod_backbg2'),
  festive('spring_floor', 0, 0, 1, WalkLayer.mid_back),
];

/** Dresses a field in the street skin that the player has chosen. */
export class Decorations {
  currSkin = '';
  private nodes: Node[] = [];

  constructor(
    private readonly field: WalkField,
    private readonly skins: ReadonlyMap<string, readonly Decoration[]>,
  ) {}

  /** A skin is put on once; a later one goes over it. */
  initMods(): void {
    const { userStreetAvatar, armyId } = User.Instance;
    const skin = String(userStreetAvatar ?? '');
    if (!skin || armyId <= LAST_PLAIN_STAGE || skin === this.currSkin) return;
    this.currSkin = skin;
    for (const decoration of this.skins.get(skin) ?? []) this.apply(decoration);
  }

  destroy(): void {
    for (const node of this.nodes) node.destroy();
    this.nodes = [];
  }

  private apply(decoration: Decoration): void {
    const { field } = this;
    if ('hide' in decoration) return setShown(field.ui.find(decoration.hide), false);
    if ('bg' in decoration)
      return field.setSpriteFrame2(field.ui.find(decoration.node), decoration.bg, GameModule.Main);
    const [x, y] = decoration.pos;
    field.loadPrefab(decoration.building, decoration.module, prefab => {
      const node = field.place(prefab, decoration.layer, { x, y });
      node.setScale(decoration.scale);
      this.nodes.push(node);
    });
  }
}
