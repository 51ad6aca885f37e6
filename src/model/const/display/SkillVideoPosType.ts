const classes: Readonly<Record<string, number>> = { '0': 0, '1,2': 1, '2,3': 2, '3,4': 3, '0,1,2,3,4': 4 };

/** Classes of skill videos by the positions that can learn them. */
export class SkillVideoPosType {
  /** @param positions members of `MemberPosType`, joined by "," */
  static getVideoPosType(positions: string): number | undefined {
    return classes[positions];
  }
}
