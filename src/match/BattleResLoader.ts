import type { AssetTypes } from '../core/assets/AssetTypes';
import { ResLoader } from '../core/assets/ResLoader';
import { type MaybeNode, setClick } from '../core/view/widgets';
import type { Picture } from '../engine/assets/Picture';
import { Sprite } from '../engine/draw/sprite/Sprite';
import type { Prefab } from '../engine/prefab/Prefab';
import { loadRoleSkin, type RoleSkin } from './field/roleSkins';

type Callback = (() => void) | null;

/** Loads every asset of a match, and lets go of them together. Nothing is delivered after the match's end. */
export class BattleResLoader {
  /** False once the match is gone. */
  isValid = true;
  private readonly loader = new ResLoader('BattleResLoader');

  /** @param onMissing a prefab can't be had, and whoever has asked has no way round it */
  constructor(private readonly onMissing: (path: string) => void) {}

  /** The node is hidden until the picture is there. `done` also comes when it never is: nobody stands still for a picture. */
  setSpriteFrame(path: string, module: string, node: MaybeNode, done?: Callback): void {
    this.showPicture(path, module, node, true, done);
  }

  /** The same, and the node stays as it is. */
  setSpriteFrame2(path: string, module: string, node: MaybeNode, done?: Callback): void {
    this.showPicture(path, module, node, false, done);
  }

  /** Without `onFail`, a prefab that can't be had ends the match. */
  loadPrefab(path: string, module: string, onDone: (prefab: Prefab) => void, onFail?: Callback): void {
    this.loader.loadPrefab(path, module, onDone, this, this.whileValid(onFail ?? (() => this.onMissing(path))));
  }

  loadTex2D(path: string, module: string, onDone: (picture: Picture) => void, onFail?: Callback): void {
    this.loader.loadTex2D(path, module, onDone, this, this.whileValid(onFail));
  }

  loadSpriteFrame(path: string, module: string, onDone: (picture: Picture) => void, onFail?: Callback): void {
    this.loadTex2D(path, module, onDone, onFail);
  }

  loadSpine(path: string, module: string, onDone: (data: AssetTypes['skeleton']) => void, onFail?: Callback): void {
    this.loader.loadSpine(path, module, onDone, this, this.whileValid(onFail));
  }

  /** What a player's figure is made of. */
  loadRoleSkin(skinKey: string, isKeeper: boolean, onDone: (role: RoleSkin) => void): void {
    loadRoleSkin(this.loader, skinKey, isKeeper, role => this.isValid && onDone(role), this);
  }

  /** Takes the place of the handler that was there. */
  onClick(button: MaybeNode, handler: () => void): void {
    setClick(button, () => handler());
  }

  destroy(): void {
    this.isValid = false;
    this.loader.destroy();
  }

  private showPicture(path: string, module: string, node: MaybeNode, hide: boolean, done?: Callback): void {
    const onEnd = this.whileValid(done);
    this.loader.setSpriteFrame(path, node?.get(Sprite), module, hide, onEnd, this, onEnd);
  }

  private whileValid(callback?: Callback): () => void {
    return () => {
      if (this.isValid) callback?.();
    };
  }
}
