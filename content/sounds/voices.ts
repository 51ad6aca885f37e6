/** One instrument: for a note it gives the loudness at each moment, from -1 to 1. It is asked `rate` times a second. */
export type Voice = (hz: number, seconds: number, rate: number) => (time: number) => number;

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
function coloredNoise(hz: number, rate: number, sharp: number, seed?: number): (shift?: number) => number {
  const next = noise(seed);
  let low = 0;
  let band = 0;
  return (shift = 1) => {
    const step = Math.min(0.9, 2 * Math.sin((Math.PI * hz * shift) / rate));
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

/** Struck at once, and let go gently over the note's last third. */
const ring = (time: number, seconds: number): number => Math.min(1, time / 0.003, 3 * (1 - time / seconds));

const BELL = [0.8, 0.12, 0.1, 0.3];

const triangle = (phase: number): number => 4 * Math.abs(phase - Math.floor(phase + 0.5)) - 1;

/** A tone of pure ones: `loud` tells how much there is of each multiple of the pitch. What is too high for the rate is left out, for it would come back as a wrong note. */
function overtones(hz: number, rate: number, count: number, loud: (part: number, time: number) => number) {
  const parts = Math.min(count, Math.floor((rate * 0.45) / hz));
  return (time: number, way = time): number => {
    let sum = 0;
    for (let part = 1; part <= parts; part++) sum += Math.sin(tau * hz * part * way) * loud(part, time);
    return sum;
  };
}

/** Rich in overtones, which are all that a phone's loudspeaker gives of a low note. */
const buzz = (hz: number, rate: number) => overtones(hz, rate, 14, part => 0.55 / part);

export const voices = {
  /** Plucked, round: melodies. */
  pluck: (hz, seconds, rate) => {
    const tone = overtones(hz, rate, 4, (part, time) => (0.7 / part ** 2) * dying(time, 0.16 / part));
    return time => tone(time) * ring(time, seconds);
  },
  /** Small bells: coins, stars, rewards. */
  bell: (hz, seconds, rate) => {
    const tone = overtones(hz, rate, 4, (part, time) => BELL[part - 1]! * dying(time, 0.16 / part));
    return time => tone(time) * ring(time, seconds);
  },
  /** Full and bright: fanfares. */
  brass: (hz, seconds, rate) => {
    const tone = overtones(hz, rate, 6, (part, time) => Math.min(1, time / 0.05) ** (part - 1) / part);
    return time => tone(time) * 0.6 * edge(time, seconds, 0.03);
  },
  bass: (hz, seconds) => time =>
    (Math.sin(tau * hz * time) + 0.35 * triangle(hz * time)) * dying(time, 0.22) * ring(time, seconds),
  /** Soft chords that stand behind a tune. */
  pad: (hz, seconds) => time =>
    (Math.sin(tau * hz * time) + Math.sin(tau * hz * 1.004 * time) + 0.3 * Math.sin(tau * hz * 2 * time)) *
    0.4 *
    edge(time, seconds, 0.09),
  /** A tone that jumps up from its pitch: pops and clicks. */
  pop: (hz, seconds) => time => Math.sin(tau * hz * (time + 9 * time * time)) * fade(time, seconds, 0.003),
  /** A tone that sinks by a half step: losing. */
  sink: (hz, seconds, rate) => {
    const tone = buzz(hz, rate);
    return time => tone(time, time - (0.028 * time * time) / seconds) * edge(time, seconds, 0.03);
  },
  /** The referee's, with its rattling pea. */
  whistle: (hz, seconds, rate) => {
    const breath = coloredNoise(hz, rate, 6);
    return time => {
      const pea = 0.62 + 0.38 * Math.sin(tau * 34 * time);
      const tone = Math.sin(tau * hz * time + 0.9 * Math.sin(tau * 34 * time));
      return (tone * pea + breath() * 0.12) * 0.7 * edge(time, seconds, 0.015);
    };
  },
  kick: (hz, seconds) => time =>
    Math.sin(tau * (hz * time + 4 * (1 - dying(time, 0.012)))) * fade(time, seconds, 0.002),
  /** Dry noise: sticks, shakers, cracks. */
  tick: (hz, seconds, rate) => {
    const hiss = coloredNoise(hz, rate, 1.2);
    return time => hiss() * dying(time, seconds / 4) * ring(time, seconds);
  },
  clap: (hz, seconds, rate) => {
    const hiss = coloredNoise(hz, rate, 2);
    return time =>
      hiss() * (dying(time % 0.011, 0.004) * (time < 0.03 ? 1 : 0) + dying(time, 0.03)) * edge(time, seconds, 0.002);
  },
  /** Air that rushes by: jumps, cards, wings. */
  whoosh: (hz, seconds, rate) => {
    const wind = coloredNoise(hz, rate, 3);
    return time => {
      const way = time / seconds;
      return wind(0.5 + way * 1.5) * Math.sin(Math.PI * way) ** 2 * 0.6;
    };
  },
  /** Many voices at once, swelling and falling. */
  crowd: (hz, seconds, rate) => {
    const layers = [0.5, 0.7, 1, 1.5].map((part, i) => coloredNoise(hz * part, rate, 4, i + 1));
    // Voices have no hiss: the highs are taken off.
    let dull = 0;
    return time => {
      const swell = Math.min(1, time / 0.18) * Math.min(1, ((seconds - time) / seconds) * 1.8) ** 1.5;
      const stir = 0.8 + 0.2 * Math.sin(tau * 5.3 * time) * Math.sin(tau * 1.7 * time);
      dull += (layers.reduce((sum, layer) => sum + layer(), 0) - dull) * ((tau * hz) / rate);
      return dull * 0.7 * swell * stir;
    };
  },
  /** Engines and horns of vehicles. */
  motor: (hz, seconds, rate) => {
    const tone = buzz(hz, rate);
    return time => tone(time, time + (0.35 * time * time) / seconds) * edge(time, seconds, 0.12);
  },
  horn: (hz, seconds, rate) => {
    const [low, high] = [buzz(hz, rate), buzz(hz * 1.26, rate)];
    return time => (low(time) + high(time)) * 0.75 * edge(time, seconds, 0.03);
  },
} satisfies Record<string, Voice>;

export type VoiceName = keyof typeof voices;
