import type { Insets, SystemInfo } from './Platform';

const SYSTEMS: [RegExp, SystemInfo['os']][] = [
  [/HarmonyOS|OpenHarmony/i, 'harmony'],
  [/iPhone|iPad|iPod/i, 'ios'],
  [/Android/i, 'android'],
  [/Windows/i, 'windows'],
  [/Mac OS/i, 'macos'],
  [/Linux/i, 'linux'],
];

/** What a page knows of its window and its device. Start flags are the query of its address. */
export class PageSystem implements SystemInfo {
  readonly os = SYSTEMS.find(([pattern]) => pattern.test(navigator.userAgent))?.[1] ?? 'unknown';
  readonly kind = /Mobi|Android|iPhone|iPad/i.test(navigator.userAgent) ? 'mobileBrowser' : 'desktopBrowser';
  readonly language = navigator.language;
  private readonly flags = new URLSearchParams(location.search);

  windowSize(): { width: number; height: number } {
    return { width: window.innerWidth, height: window.innerHeight };
  }

  safeInsets(): Insets {
    const style = getComputedStyle(document.documentElement);
    const side = (name: string) => Number.parseFloat(style.getPropertyValue(`--safe-${name}`)) || 0;
    return { top: side('top'), bottom: side('bottom'), left: side('left'), right: side('right') };
  }

  flag(name: string): string | undefined {
    return this.flags.get(name) ?? undefined;
  }
}
