import { CopyRightCheck } from '../../model/const/figure/CopyRightCheck';
import { User } from '../../model/User';
import type { CityView } from '../city/CityView';
import { CityPlayer } from '../figure/CityPlayer';

/** Gets a figure once it stands in the town. */
export type OnFigure = ((figure: CityPlayer) => void) | null;

const skinOf = (key: string) => (User.Instance.copyRight ? CopyRightCheck.checkSkin(key) : key);

/** Makes the town's figures, and finds them by id and by skin key. */
export class FigureRegistry {
  private user?: CityPlayer;
  private readonly npcMap = new Map<number, CityPlayer>();
  private readonly name2Npc = new Map<string, CityPlayer>();
  /** Who waits for a figure that is still being dressed: asking again must not bring its twin. */
  private readonly waiting = new Map<string, (OnFigure | undefined)[]>();
  private npc_id = 0;

  constructor(private readonly town: CityView) {}

  addUser(avatar: string, showDefault: boolean, onReady: (user: CityPlayer) => void): void {
    const user = this.create('user');
    this.user = user;
    user.init(() => onReady(user), avatar, showDefault);
  }

  /** One of that skin who is there already is taken, unless a new one is forced. */
  readonly addNpc = ({ skin: key }: { skin: string }, onReady?: OnFigure, isForced: boolean | number = false): void => {
    const skin = skinOf(key);
    const known = this.name2Npc.get(skin);
    if (!isForced && known) return onReady?.(known);
    if (!isForced && this.waiting.get(skin)?.push(onReady)) return;
    const askers = [onReady];
    const npc = this.create(key);
    this.waiting.set(skin, askers);
    npc.init(() => {
      if (this.waiting.get(skin) === askers) this.waiting.delete(skin);
      this.npcMap.set(npc.id, npc);
      this.name2Npc.set(skin, npc);
      for (const asker of askers) asker?.(npc);
    });
  };

  readonly getNpc = (key: string): CityPlayer | undefined => this.name2Npc.get(skinOf(key));

  readonly removeNpc = (id: number): void => {
    const npc = this.npcMap.get(id);
    if (!npc) return;
    this.npcMap.delete(id);
    const { skin } = npc.data;
    const twin = [...this.npcMap.values()].reverse().find(other => other.data.skin === skin);
    if (twin) this.name2Npc.set(skin, twin);
    else this.name2Npc.delete(skin);
    npc.destroy();
  };

  /** The user first, then the others as they came. */
  all(): CityPlayer[] {
    return [...(this.user ? [this.user] : []), ...this.npcMap.values()];
  }

  destroy(): void {
    for (const figure of this.all()) figure.destroy();
  }

  private create(key: string): CityPlayer {
    return new CityPlayer(this.town, this.npc_id++, { skin: skinOf(key) });
  }
}
