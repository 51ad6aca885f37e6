import type { Node } from '../../engine/scene/Node';
import { CheerCombination } from '../../model/const/figure/CheerCombination';
import { CheerState } from '../../names/avatar';
import { idOf } from './avatarPictures';
import { CommonCheerActor } from './CommonCheerActor';

const DANCERS = 3;

/** The pets of an avatar string, in a chain behind a figure. Their owner calls `update` and `lateUpdate` in every frame. */
export class CommonCheerTeam {
  /** Seconds from one look for a common dance to the next. */
  readonly checkCheersTime = 1;
  followPlayerNode?: Node;
  avatar = '';
  /** All that are made or on their way, in the chain's order. */
  private pets: CommonCheerActor[] = [];
  private isShown = true;
  private isDancingTogether = false;
  private currTime = 0;

  /** Those that have started. */
  get cheerArray(): CommonCheerActor[] {
    return this.pets.filter(pet => pet.hasInit);
  }

  get lastFollowActor(): CommonCheerActor | undefined {
    return this.cheerArray.at(-1);
  }

  /** `onPetReady` runs once for each pet. */
  init(followPlayerNode: Node, avatar: string | null | undefined, onPetReady?: () => void): void {
    this.destroy();
    this.followPlayerNode = followPlayerNode;
    this.avatar = avatar ?? '';
    const tokens = this.avatar.split(',').filter(token => token.startsWith('pet') && idOf(token));
    this.pets = tokens.map((token, index) => new CommonCheerActor({ skin: idOf(token), index }));
    for (const pet of this.pets)
      pet.init(followPlayerNode, () => {
        pet.node.active = this.isShown;
        if (this.pets.every(other => other.hasInit)) this.chain();
        onPetReady?.();
      });
  }

  updateAvatar(avatar: string): void {
    if (this.followPlayerNode) this.init(this.followPlayerNode, avatar);
  }

  hasActor(): boolean {
    return this.pets.some(pet => pet.hasInit);
  }

  showAllActor(isShown: boolean): void {
    this.isShown = isShown;
    for (const pet of this.cheerArray) pet.node.active = isShown;
  }

  update(dt: number): void {
    for (const pet of this.pets) pet.update();
    this.currTime += dt;
    if (this.currTime < this.checkCheersTime) return;
    this.currTime = 0;
    this.checkDance();
  }

  lateUpdate(dt: number): void {
    for (const pet of this.pets) pet.lateUpdate(dt);
  }

  destroy(): void {
    for (const pet of this.pets) pet.destroy();
    this.pets = [];
    this.isDancingTogether = false;
  }

  private chain(): void {
    for (const [i, pet] of this.pets.slice(1).entries()) pet.setTarget(this.pets[i]!.node);
  }

  private checkDance(): void {
    const resting = this.cheerArray.filter(pet => pet.state !== CheerState.move);
    const dance = resting.length === DANCERS ? CheerCombination.check(this.avatar) : undefined;
    if (dance && !this.isDancingTogether) for (const pet of resting) pet.spine.play(dance.anim, true);
    this.isDancingTogether = !!dance;
  }
}
