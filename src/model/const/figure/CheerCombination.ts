/** Pets that dance together when an avatar has all of them. */
export interface PetDance {
  combination: readonly string[];
  anim: string;
}

export class CheerCombination {
  private static readonly dances: readonly PetDance[] = [
    { combination: ['haidiao', 'meizhoubao', 'tuolu'], anim: 'dance2' },
  ];

  /** The dance of the pets in an avatar text, if they have one. */
  static check(avatar: string): PetDance | undefined {
    const pets = avatar
      .split(',')
      .filter(part => part.startsWith('pet'))
      .map(part => part.replace('pet_', ''));
    return CheerCombination.dances.find(
      ({ combination }) => pets.filter(pet => combination.includes(pet)).length === combination.length,
    );
  }
}
