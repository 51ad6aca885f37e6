/** Bends a ratio of time (0 to 1) into a ratio of way; it may overshoot. */
export type EasingFunction = (ratio: number) => number;

type Family = 'back' | 'elastic' | 'sine' | 'quad' | 'cubic' | 'quart' | 'quint' | 'expo';
/** `In` starts slowly, `Out` ends slowly, `InOut` and `OutIn` are two halves of each. */
export type EasingName = 'linear' | 'smooth' | `${Family}${'In' | 'Out' | 'InOut' | 'OutIn'}`;

const OVERSHOOT = 1.70158;
const SWINGS = 0.4;

/** Each family by its slow start; the other three forms are mirrored from it. */
const families: Record<Family, EasingFunction> = {
  back: t => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT),
  elastic: t => -(2 ** (-10 * (1 - t))) * Math.sin(((1 - t - SWINGS / 4) * 2 * Math.PI) / SWINGS),
  sine: t => 1 - Math.cos((t * Math.PI) / 2),
  quad: t => t ** 2,
  cubic: t => t ** 3,
  quart: t => t ** 4,
  quint: t => t ** 5,
  expo: t => 2 ** (10 * (t - 1)),
};

const named: Record<string, EasingFunction> = { linear: t => t, smooth: t => t * t * (3 - 2 * t) };

for (const [family, slowStart] of Object.entries(families)) {
  // The ends are exact: a window that has opened stands at its scale and not beside it.
  const easeIn: EasingFunction = t => (t <= 0 ? 0 : t >= 1 ? 1 : slowStart(t));
  const easeOut: EasingFunction = t => 1 - easeIn(1 - t);
  named[`${family}In`] = easeIn;
  named[`${family}Out`] = easeOut;
  named[`${family}InOut`] = t => (t < 0.5 ? easeIn(2 * t) / 2 : (1 + easeOut(2 * t - 1)) / 2);
  named[`${family}OutIn`] = t => (t < 0.5 ? easeOut(2 * t) / 2 : (1 + easeIn(2 * t - 1)) / 2);
}

/** The function behind a name. Unknown names, which data may bring, are linear. */
export function easing(easing: EasingName | EasingFunction = 'linear'): EasingFunction {
  return typeof easing === 'function' ? easing : (named[easing] ?? named.linear!);
}
