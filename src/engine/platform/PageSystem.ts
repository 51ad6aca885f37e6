import type { Insets, SystemInfo } from './Platform';

const SYSTEMS: [RegExp, SystemInfo['os']][] = [
  [/HarmonyOS|OpenHarmony/i, 'harmony'],
  [/iPhone|iPad|iPod/i, 'ios'],
  [/Android/i, 'android'],
  [/Windows/i, 'windows'],
  [/Mac OS/i, 'macos'],
  [/Linux/i, 'linux'],
];

/** Web views on an iPad call themselves a Mac, which has no touch screen. */
const deviceOf = ({ userAgent, maxTouchPoints }: Navigator): string =>
  maxTouchPoints > 1 ? userAgent.replace('Macintosh', 'iPad') : userAgent;

const SIDES = ['top', 'bottom', 'left', 'right'] as const;

/** What the package of an app or a mini game says of itself: a page can't see that it runs in one. */
export interface Packaging {
  kind?: SystemInfo['kind'];
  flags?: Record<string, string>;
}

/** What a page knows of its window and its device. Start flags are the query of its address. */
export class PageSystem implements SystemInfo {
  readonly os = SYSTEMS.find(([pattern]) => pattern.test(deviceOf(navigator)))?.[1] ?? 'unknown';
  readonly kind: SystemInfo['kind'];
  readonly language = navigator.language;
  private readonly flags = new URLSearchParams(location.search);

  constructor({ kind, flags = {} }: Packaging = {}) {
    this.kind = kind ?? (/Mobi|Android|iPhone|iPad/i.test(deviceOf(navigator)) ? 'mobileBrowser' : 'desktopBrowser');
    for (const [name, value] of Object.entries(flags)) this.flags.set(name, value);
    // Only style sheets are told of notches: properties of our own carry the values over.
    const { style } = document.documentElement;
    for (const side of SIDES) style.setProperty(`--safe-${side}`, `env(safe-area-inset-${side}, 0px)`);
  }

  windowSize(): { width: number; height: number } {
    return { width: window.innerWidth, height: window.innerHeight };
  }

  safeInsets(): Insets {
    const style = getComputedStyle(document.documentElement);
    const inset = (side: (typeof SIDES)[number]) => Number.parseFloat(style.getPropertyValue(`--safe-${side}`)) || 0;
    return { top: inset('top'), bottom: inset('bottom'), left: inset('left'), right: inset('right') };
  }

  flag(name: string): string | undefined {
    return this.flags.get(name) ?? undefined;
  }
}
