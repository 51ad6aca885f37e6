/** One instrument: for a note it gives the loudness at each moment, from -1 to 1. */
export type Voice = (hz: number, seconds: number) => (time: number) => number;

const tau = Math.PI * 2;

/** The same noise on every run. */
function noise(seed = 1): () => number {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    return state / 0x80000000;
  };
}

/** Noise around a pitch: the lower `sharp`, the wider. */
function coloredNoise(hz: number, sharp: number, seed?: number): (time: number, shift?: number) => number {
  const next = noise(seed);
  let low = 0;
  let band = 0;
  return (_, shift = 1) => {
    const step = Math.min(0.9, 2 * Math.sin((Math.PI * hz * shift) / 22050));
    low += step * band;
    band += step * (next() - low - band / sharp);
    return band;
  };
}

/** Quick to come, and gone at the note's end. */
const fade = (time: number, seconds: number, attack = 0.006): number =>
  Math.min(1, time / attack) * Math.max(0, 1 - time / seconds);

const dying = (time: number, half: number): number => 2 ** (-time / half);

/** The softened edge at the end of notes that would otherwise click. */
const edge = (time: number, seconds: number, width = 0.02): number =>
  Math.max(0, Math.min(1, time / width, (seconds - time) / width));

const triangle = (phase: number): number => 4 * Math.abs(phase - Math.floor(phase + 0.5)) - 1;

export const voices = {
  /** Plucked, round: melodies. */
  pluck: (hz, seconds) => time =>
    (triangle(hz * time) * 0.8 + Math.sin(tau * hz * 2 * time) * 0.25 * dying(time, 0.04)) *
    dying(time, 0.13) *
    edge(time, seconds, 0.004),
  /** Small bells: coins, stars, rewards. */
  bell: (hz, seconds) => time =>
    Math.sin(tau * hz * time + 1.6 * dying(time, 0.09) * Math.sin(tau * hz * 3.5 * time)) *
    dying(time, 0.16) *
    edge(time, seconds, 0.002),
  /** Full and bright: fanfares. */
  brass: (hz, seconds) => time => {
    const bright = Math.min(1, time / 0.05);
    let sum = 0;
    for (let part = 1; part <= 6; part++) sum += (Math.sin(tau * hz * part * time) / part) * bright ** (part - 1);
    return sum * 0.6 * edge(time, seconds, 0.03);
  },
  bass: (hz, seconds) => time =>
    (Math.sin(tau * hz * time) + 0.35 * triangle(hz * time)) * dying(time, 0.22) * edge(time, seconds, 0.006),
  /** Soft chords that stand behind a tune. */
  pad: (hz, seconds) => time =>
    (Math.sin(tau * hz * time) + Math.sin(tau * hz * 1.004 * time) + 0.3 * Math.sin(tau * hz * 2 * time)) *
    0.4 *
    edge(time, seconds, 0.09),
  /** A tone that jumps up from its pitch: pops and clicks. */
  pop: (hz, seconds) => time => Math.sin(tau * hz * (time + 9 * time * time)) * fade(time, seconds, 0.003),
  /** A tone that sinks: losing. */
  sink: (hz, seconds) => time =>
    triangle(hz * (time - (0.22 * time * time) / seconds)) * 0.7 * edge(time, seconds, 0.03),
  /** The referee's, with its rattling pea. */
  whistle: (hz, seconds) => {
    const breath = coloredNoise(hz, 6);
    return time => {
      const pea = 0.62 + 0.38 * Math.sin(tau * 34 * time);
      const tone = Math.sin(tau * hz * time + 0.9 * Math.sin(tau * 34 * time));
      return (tone * pea + breath(time) * 0.25) * 0.7 * edge(time, seconds, 0.015);
    };
  },
  kick: (hz, seconds) => time =>
    Math.sin(tau * (hz * time + 4 * (1 - dying(time, 0.012)))) * fade(time, seconds, 0.002),
  /** Dry noise: sticks, shakers, cracks. */
  tick: (hz, seconds) => {
    const hiss = coloredNoise(hz, 1.2);
    return time => hiss(time) * dying(time, seconds / 4);
  },
  clap: (hz, seconds) => {
    const hiss = coloredNoise(hz, 2);
    return time =>
      hiss(time) *
      (dying(time % 0.011, 0.004) * (time < 0.03 ? 1 : 0) + dying(time, 0.03)) *
      edge(time, seconds, 0.002);
  },
  /** Air that rushes by: jumps, cards, wings. */
  whoosh: (hz, seconds) => {
    const wind = coloredNoise(hz, 3);
    return time => {
      const way = time / seconds;
      return wind(time, 0.5 + way * 1.5) * Math.sin(Math.PI * way) ** 2 * 0.8;
    };
  },
  /** Many voices at once, swelling and falling. */
  crowd: (hz, seconds) => {
    const layers = [0.7, 1, 1.5, 2.3].map((part, i) => coloredNoise(hz * part, 4, i + 1));
    return time => {
      const swell = Math.min(1, time / 0.18) * Math.min(1, ((seconds - time) / seconds) * 1.8) ** 1.5;
      const stir = 0.8 + 0.2 * Math.sin(tau * 5.3 * time) * Math.sin(tau * 1.7 * time);
      return layers.reduce((sum, layer) => sum + layer(time), 0) * 0.55 * swell * stir;
    };
  },
  /** Engines and horns of vehicles. */
  motor: (hz, seconds) => time => {
    const turns = hz * (time + (0.35 * time * time) / seconds);
    return (
      (triangle(turns) + 0.5 * triangle(turns * 2.01) + 0.3 * Math.sin(tau * turns * 0.5)) *
      0.5 *
      edge(time, seconds, 0.12)
    );
  },
  horn: (hz, seconds) => time =>
    (triangle(hz * time) + triangle(hz * 1.26 * time) + 0.4 * Math.sin(tau * hz * 3 * time)) *
    0.45 *
    edge(time, seconds, 0.03),
} satisfies Record<string, Voice>;

export type VoiceName = keyof typeof voices;
