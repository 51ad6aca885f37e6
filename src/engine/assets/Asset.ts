import type { AssetKind } from '../prefab/PrefabData';

/** Something loaded, shared by all who use it. Whoever keeps it calls `addRef`, and `decRef` at the end. */
export abstract class Asset {
  abstract readonly kind: AssetKind;
  private refs = 0;
  private released = false;
  /** Set by the bundle that holds the asset; called when the last user has gone. */
  onUnused?: () => void;

  constructor(
    readonly bundle: string,
    readonly path: string,
  ) {}

  /** The last word of the path. */
  get name(): string {
    return this.path.slice(this.path.lastIndexOf('/') + 1);
  }

  get refCount(): number {
    return this.refs;
  }

  /** False after its release: pictures then show nothing. */
  get isValid(): boolean {
    return !this.released;
  }

  addRef(): this {
    this.refs++;
    return this;
  }

  /** With `autoRelease` the asset goes with its last user. */
  decRef(autoRelease = true): void {
    if (this.refs > 0) this.refs--;
    if (this.refs === 0 && autoRelease) this.onUnused?.();
  }

  /** Gives back what the asset holds. For the bundle only. */
  dispose(): void {
    this.released = true;
  }
}
