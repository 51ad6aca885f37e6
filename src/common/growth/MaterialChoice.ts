import { CardState } from '../../names/squad/member';

/** One copy of something that can be spent. */
export interface Material<Info> {
  info: Info;
  /** What the server is told when it is spent. */
  id: number;
  /** Tells it from all other entries. */
  memberIndex: string;
  /** While it is chosen, the index of its slot. */
  state: CardState;
  /** By slot: whether it can pay there. */
  fits: readonly boolean[];
}

/** An entry for each copy of a record. */
export const copiesOf = <Info>(entry: Omit<Material<Info>, 'memberIndex'>, copies: number): Material<Info>[] =>
  Array.from({ length: Math.max(0, copies) }, (_, copy) => ({ ...entry, memberIndex: `${entry.id}_${copy}` }));

/** What could be spent on a step with up to three cost slots, and what the player has chosen of it. */
export class MaterialChoice<Info> {
  /** In the order in which pickers list them. */
  costInfoObjArray: Material<Info>[] = [];
  /** In the order in which they were chosen. */
  readonly selectedStarMap = new Map<string, Material<Info>>();
  /** How many each slot takes. */
  needs: readonly number[] = [];

  /** Begins anew, with nothing chosen. */
  reset(entries: Material<Info>[], needs: readonly number[]): void {
    this.costInfoObjArray = entries;
    this.needs = needs;
    this.selectedStarMap.clear();
  }

  /** What fits a slot and is not chosen for another. */
  getTargetShowInfo(slot: number): Material<Info>[] {
    const isElsewhere = (entry: Material<Info>) => this.selectedStarMap.has(entry.memberIndex) && entry.state !== slot;
    return this.costInfoObjArray.filter(entry => entry.fits[slot] && !isElsewhere(entry));
  }

  getTargetCostSelectedNum(slot: number): number {
    return this.chosenFor(slot).length;
  }

  hasRoom(slot: number): boolean {
    return this.getTargetCostSelectedNum(slot) < (this.needs[slot] ?? 0);
  }

  /** There is a step to pay for, and every slot is full. */
  get isComplete(): boolean {
    return this.needs.length > 0 && this.needs.every((_, slot) => !this.hasRoom(slot));
  }

  /** Nothing happens unless it is free, fits, and the slot has room. */
  choose(entry: Material<Info>, slot: number): void {
    if (entry.state !== CardState.empty || !entry.fits[slot] || !this.hasRoom(slot)) return;
    entry.state = slot;
    this.selectedStarMap.set(entry.memberIndex, entry);
  }

  free(entry: Material<Info>): void {
    entry.state = CardState.empty;
    this.selectedStarMap.delete(entry.memberIndex);
  }

  removeTargetGridSelected(slot: number): void {
    for (const entry of this.chosenFor(slot)) this.free(entry);
  }

  /** The chosen ids as servers take them: "11,12;13". Of the later slots, empty ones are left out. */
  getUpStarParam(): string {
    const groups = this.needs.map((_, slot) => this.chosenFor(slot).map(({ id }) => id));
    return groups.filter((ids, slot) => slot === 0 || ids.length > 0).join(';');
  }

  private chosenFor(slot: number): Material<Info>[] {
    return [...this.selectedStarMap.values()].filter(({ state }) => state === slot);
  }
}
