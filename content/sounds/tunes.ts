import { line, type Note, pitch } from './score';
import type { VoiceName } from './voices';

/** A tune of bars with eight steps each. It is written as a musician would hum it; the band plays along by itself. */
export interface Tune {
  /** Seconds of one step. */
  step: number;
  /** The chord of each bar: lowest pitch and 'm' for minor. */
  chords: string;
  /** One word a step; '.' is a rest. */
  melody: string;
  lead: VoiceName;
  /** Which steps of a bar the drums fill: 'k'ick, 'c'lap, 't'ick, '.' nothing. */
  drums: string;
  /** It is played in a stadium: a crowd is heard behind it. */
  terraces?: true;
}

export const tunes: Record<string, Tune> = {
  /** The town: at ease, sunny. */
  bgm_main: {
    step: 0.19,
    chords: 'C3 A2m F2 G2 C3 E3m F2 G2',
    melody:
      'E5 . G5 . A5 G5 E5 . C5 . D5 E5 . D5 C5 . A4 . C5 . D5 . E5 . D5 . G5 . . . . . ' +
      'E5 . G5 . A5 G5 C6 . B5 . G5 . E5 . . . A5 . G5 E5 D5 . C5 . D5 . E5 D5 C5 . . .',
    lead: 'pluck',
    drums: 'k.t.c.t.',
  },
  /** Matches: driving. */
  bgm_match: {
    step: 0.155,
    chords: 'A2m F2 C3 G2 A2m F2 G2 G2',
    melody:
      'A4 . A4 C5 . E5 . D5 C5 . A4 . C5 . . . G4 . G4 C5 . E5 . G5 D5 . . B4 . D5 . . ' +
      'A4 . A4 C5 . E5 . A5 G5 . E5 . C5 . . . D5 . E5 D5 . B4 . D5 G5 . . . . . . .',
    lead: 'pluck',
    drums: 'k.tkc.t.',
    terraces: true,
  },
  bgm_match2: {
    step: 0.15,
    chords: 'D3m A#2 F2 C3 D3m A#2 C3 C3',
    melody:
      'D5 . F5 . A5 . G5 F5 D5 . . F5 . . . . C5 . F5 . A5 . G5 F5 E5 . . G5 . . . . ' +
      'D5 . F5 . A5 . G5 A5 A#5 . A5 . F5 . . . E5 . G5 . C6 . A#5 . A5 . G5 . . . . .',
    lead: 'brass',
    drums: 'k.t.c.tt',
    terraces: true,
  },
  bgm_match3: {
    step: 0.145,
    chords: 'E2m C3 G2 D3 E2m C3 D3 D3',
    melody:
      'E5 E5 . G5 . B5 . . C6 . B5 . G5 . E5 . D5 D5 . G5 . B5 . . A5 . . F#5 . D5 . . ' +
      'E5 E5 . G5 . B5 . . E6 . D6 . B5 . G5 . F#5 . A5 . D6 . C6 . B5 . A5 . . . . .',
    lead: 'pluck',
    drums: 'kkt.c.t.',
    terraces: true,
  },
  /** Terraces that sing and clap. */
  bgm_league_ole: {
    step: 0.2,
    chords: 'G2 C3 D3 G2 G2 C3 D3 G2',
    melody:
      'D5 . . B4 . . D5 . E5 . . C5 . . . . F#5 . . D5 . E5 F#5 . G5 . . . . . . . ' +
      'D5 . . B4 . . D5 . E5 . G5 E5 . . . . F#5 . E5 . D5 . C5 . B4 . G4 . . . . .',
    lead: 'brass',
    drums: 'k.c.k.cc',
  },
  /** The coffee shop: quiet. */
  bgm_laolunsi: {
    step: 0.23,
    chords: 'F2 D3m A#2 C3 F2 A2m A#2 C3',
    melody:
      'A5 . . G5 . F5 . . F5 . A5 . . . D5 . D5 . F5 . G5 . A5 . G5 . . . . . . . ' +
      'C6 . . A5 . G5 . . E5 . G5 . . . . . D5 . F5 . A#5 . A5 . G5 . E5 . . . . .',
    lead: 'bell',
    drums: 't...t.t.',
  },
  /** For pets that dance. */
  bgm_pet_dance: {
    step: 0.135,
    chords: 'C3 C3 F2 G2 C3 C3 F2 G2',
    melody:
      'C5 . E5 . G5 . E5 . C5 E5 G5 . C6 . . . A5 . F5 . A5 . C6 . B5 . G5 . D5 . . . ' +
      'C5 . E5 . G5 . E5 . C5 E5 G5 . E6 . C6 . A5 C6 A5 . F5 . A5 . G5 . B5 . C6 . . .',
    lead: 'bell',
    drums: 'k.c.ktc.',
  },
};

const STEPS = 8;
const drumsticks: Record<string, [voice: VoiceName, hz: number, gain: number]> = {
  k: ['kick', 62, 0.34],
  c: ['clap', 1400, 0.3],
  t: ['tick', 6000, 0.16],
};

/** Bass, chords and drums of one bar. */
function accompany(chord: string, { step, drums }: Tune, at: number): Note[] {
  const root = pitch(chord.replace('m', ''));
  const third = chord.endsWith('m') ? 3 : 4;
  const tone = (half: number) => `${root * 2 ** (half / 12)}`;
  return [
    ...line('bass', `${root} . . ${root} . ${tone(7)} . .`, step, step * 2, 0.24, at),
    ...line('pad', `${tone(12)}+${tone(12 + third)}+${tone(19)}`, 0, step * STEPS, 0.07, at),
    ...[...drums].flatMap((stick, i) => {
      const [voice, hz, gain] = drumsticks[stick] ?? [];
      return voice ? [{ voice, hz: hz!, gain: gain!, seconds: 0.12, at: at + i * step }] : [];
    }),
  ];
}

/** The crowd in one bar: a murmur whose swells run into each other, and in every fourth bar its clapping. */
const terraces = (bar: number, { step }: Tune, at: number): Note[] => [
  ...line('crowd', `${[620, 760, 680, 900][bar % 4]}`, 0, step * STEPS * 2.2, 0.09, at),
  ...(bar % 4 === 3 ? line('clap', '1200+1700 . 1200+1700 . 1200+1700 1200+1700 1200+1700', step, 0.14, 0.16, at) : []),
];

/** All notes of a tune and the time after which it begins again. */
export function arrange(tune: Tune): { notes: Note[]; seconds: number } {
  const bars = tune.chords.split(' ');
  // Brass does not die away: held into the next note, it would jar with it.
  const [steps, gain] = tune.lead === 'brass' ? [1.1, 0.22] : [2.2, 0.36];
  return {
    notes: [
      ...line(tune.lead, tune.melody, tune.step, tune.step * steps, gain),
      ...bars.flatMap((chord, bar) => accompany(chord, tune, bar * STEPS * tune.step)),
      ...(tune.terraces ? bars.flatMap((_, bar) => terraces(bar, tune, bar * STEPS * tune.step)) : []),
    ],
    seconds: bars.length * STEPS * tune.step,
  };
}
