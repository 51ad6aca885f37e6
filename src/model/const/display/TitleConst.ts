/** Titles that are drawn as animations, not as pictures. */
export class TitleConst {
  static readonly spMap: ReadonlySet<string> = new Set(['super_cup_champion', 'world_cup_champion']);
}
