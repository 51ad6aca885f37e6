/** The script of a goalkeeper's active skill, by the key of his figure. The skill acts at the step "effect". */
export class ActiveSkillSequence {
  static readonly map: ReadonlyMap<string, string> = new Map([
    ['default', 'sleep=0.6|effect=0|sleep=0.3'],
    ['m1018', 'sleep=1|effect=0|sleep=0.8'],
    ['m1029', 'sleep=0.3|effect=0|sleep=1'],
  ]);

  static of(pic: string): string {
    return ActiveSkillSequence.map.get(pic) ?? ActiveSkillSequence.map.get('default')!;
  }
}
