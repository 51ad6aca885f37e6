import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';

/** How a skin is shown before it is put on. */
export interface SkinLook {
  /** Key of the kit; `NO_BODY` when the effect is all there is to see. */
  cloth: string;
  /** The head, as a skin of the body's skeleton. */
  skin: string;
  spine: 'football_body_a' | 'keeper_body_a' | 'football_body_d';
  isKeep: boolean;
  bodyMode: 'shoot' | 'ownIdle' | 'alternating' | 'standard';
  /** The body's own animation. */
  idle: string;
  /** An effect of the match, and how it plays. */
  spEffectPath?: Effect;
  effectMode?: 'lead' | 'fixed' | 'sequenced' | 'standard';
  /** The effect's animations joined by ",", or the special one of a body that alternates. */
  spEffectIdle: string;
  /** The prefab's own effect shows too. */
  hasExtra?: boolean;
}

export const NO_BODY = '0';

const KEEPER = { spine: 'keeper_body_a', isKeep: true } as const;

const rows: Record<string, Partial<SkinLook> & Pick<SkinLook, 'cloth'>> = {
  fjms: { ...KEEPER, cloth: NO_BODY, spEffectPath: Effect.skill_lsshs_fjms, effectMode: 'standard' },
  sdfj: { ...KEEPER, cloth: '2', spEffectPath: Effect.skill_xjfj_sd, effectMode: 'fixed' },
  ironwall: { cloth: '3', spine: 'football_body_d' },
  nightguard: { cloth: '4', bodyMode: 'alternating', spEffectIdle: Anim.sliding_tackle },
  engine: { cloth: '5', bodyMode: 'ownIdle', idle: 'move' },
  mx: { cloth: '6', bodyMode: 'ownIdle', idle: 'dance1', hasExtra: true },
  magician: { cloth: '7', idle: 'dance2', spEffectPath: Effect.link_bianshen, effectMode: 'sequenced' },
  jxjs: { cloth: '8', spEffectPath: Effect.ball_jxjs, effectMode: 'lead' },
  goldenboot: { cloth: '9', bodyMode: 'shoot', spEffectPath: Effect.ball_gwzy, effectMode: 'standard' },
  comet: { cloth: '10', bodyMode: 'shoot', spEffectPath: Effect.ball_rxcs, effectMode: 'lead' },
  vemb: { cloth: '11', bodyMode: 'ownIdle', idle: 'dance2' },
  phantom: { cloth: '12', bodyMode: 'alternating', spEffectIdle: 'line4_skill_shoot' },
};

const PLAIN = {
  spine: 'football_body_a',
  isKeep: false,
  bodyMode: 'standard',
  idle: 'idle',
  spEffectIdle: 'idle',
} as const;

/** By the key of the skin. */
export const player_map: ReadonlyMap<string, SkinLook> = new Map(
  Object.entries(rows).map(([key, row]) => [key, { ...PLAIN, skin: `tou/${key}`, ...row }]),
);
