/** One animation of a standing figure. */
export interface IdleClip {
  anim: string;
  /** Seconds of plain idling after the clip. */
  delay?: number;
  /** The clip repeats until the figure moves. */
  loop?: true;
}

/** Outfits that stand about in their own way, by outfit or effect layer. */
export class IdleConst {
  static readonly idleAnimMaps: Readonly<Record<string, readonly IdleClip[]>> = {
    saiyaren: [
      { anim: 'syr1', delay: 1 },
      { anim: 'syr2', delay: 1 },
    ],
    saiyaren2: [
      { anim: 'syr3', delay: 1 },
      { anim: 'syr4', delay: 1 },
    ],
    zorvanek: [
      { anim: 'zvk1', delay: 1 },
      { anim: 'zvk2', delay: 1 },
    ],
    zorvanek2: [
      { anim: 'zvk3', delay: 1 },
      { anim: 'zvk4', delay: 1 },
    ],
    suit_tianma: [{ anim: 'skill_tianma1' }, { anim: 'skill_tianma2', loop: true }],
    effect_tianma: [{ anim: 'skill_tianma1' }, { anim: 'skill_tianma2', loop: true }],
    effect_tianma_ma: [{ anim: 'idle' }, { anim: 'idle2', loop: true }],
  };

  static getIdleAnimMap(key: string): readonly IdleClip[] | undefined {
    return IdleConst.idleAnimMaps[key];
  }
}
