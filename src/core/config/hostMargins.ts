import { platform } from '../../engine/platform/current';
import { screen } from '../../engine/scene/Screen';
import type { Capsule, HostPage, HostSystemInfo } from '../services/HostPage';
import { Platform } from './Platform';

/** What bars are moved in by, in design units, to stay clear of notches, status bars and the host's menu button. */
export interface Margins {
  top: number;
  bottom: number;
}

const DESIGN_WIDTH = 750;
/** Hosts that should be there but don't answer: enough for any notch. */
const UNKNOWN_TOP = 150;
const IOS_BOTTOM = 25;

/** A host's answers, as the rules below use them. */
interface Facts {
  host: HostPage | undefined;
  statusBar: number;
  /** Height that the safe area leaves free. */
  gap: number;
  safeY: number;
  screenWidth: number;
  capsule: Capsule | undefined;
}

/** Top of the window's safe area in design units. */
function safeTop(): number {
  return platform().system.safeInsets().top / screen.scale;
}

export function hostMargins(kind: Platform, host: HostPage | undefined, info: HostSystemInfo | null): Margins {
  return { top: TOPS[kind](factsOf(host, info)), bottom: bottomOf(kind) };
}

const appTop = () => safeTop();
const pageTop = () => safeTop() || (platform().system.os === 'android' ? 55 : 75);

/** The vivo family reports in its own pixels, which are scaled to the design's width. */
const allianceTop = (facts: Facts) => {
  const { host, capsule, statusBar, gap, screenWidth } = facts;
  const free = belowCapsule(capsule) ?? statusBar + gap + (host?.capsule ? 30 : 20);
  return screenWidth ? (free * DESIGN_WIDTH) / screenWidth : free;
};

const TOPS: Record<Platform, (facts: Facts) => number> = {
  [Platform.Android]: appTop,
  [Platform.iOS]: appTop,
  [Platform.HarmonyOS]: appTop,
  [Platform.Wechat]: facts => aroundCapsule(facts) + safeTop() + 15,
  [Platform.Ali]: ({ capsule, statusBar, gap }) => (capsule?.top ?? 0) + statusBar + gap + 15,
  [Platform.Douyin]: ({ host, capsule, statusBar, gap }) => (host ? (capsule?.top ?? 0) + statusBar + gap + 5 : 0),
  [Platform.Kuaishou]: facts => {
    const { host, statusBar, gap, safeY } = facts;
    if (!host) return UNKNOWN_TOP;
    return host.capsule ? aroundCapsule(facts) + safeY + 15 : statusBar + gap + 75;
  },
  [Platform.Huawei]: ({ statusBar, gap }) => statusBar + gap + 75,
  [Platform.Vivo]: allianceTop,
  [Platform.Oppo]: allianceTop,
  [Platform.Xiaomi]: allianceTop,
  [Platform.Honor]: allianceTop,
  [Platform.Hupu]: pageTop,
  [Platform.H5Game]: pageTop,
  [Platform.BiliBili]: ({ host, capsule, statusBar, gap, screenWidth }) => {
    if (!host) return UNKNOWN_TOP;
    if (!host.capsule) return statusBar + gap + 75;
    const free = belowCapsule(capsule);
    return free === undefined ? 75 : (free * DESIGN_WIDTH) / (screenWidth || DESIGN_WIDTH);
  },
  [Platform.Editor]: () => 0,
};

const FLAT_BOTTOM = [
  Platform.Android,
  Platform.HarmonyOS,
  Platform.Vivo,
  Platform.Oppo,
  Platform.Xiaomi,
  Platform.Honor,
  Platform.Editor,
];

function bottomOf(kind: Platform): number {
  const { os } = platform().system;
  if (FLAT_BOTTOM.includes(kind)) return 0;
  if (kind === Platform.Wechat) return os === 'ios' ? IOS_BOTTOM : 0;
  return os === 'android' ? 0 : IOS_BOTTOM;
}

function factsOf(host: HostPage | undefined, info: HostSystemInfo | null): Facts {
  return {
    host,
    statusBar: info?.statusBarHeight ?? 0,
    gap: info?.safeArea ? info.screenHeight - info.safeArea.height : 0,
    safeY: info?.safeArea?.y ?? 0,
    screenWidth: info?.screenWidth ?? 0,
    capsule: host?.capsule?.(),
  };
}

/** The capsule's height with as much space below it as there is above. */
function aroundCapsule({ capsule, statusBar }: Facts): number {
  return capsule ? 2 * (capsule.top - statusBar) + capsule.height : 0;
}

function belowCapsule(capsule: Capsule | undefined): number | undefined {
  return capsule?.bottom ? capsule.bottom + 0.2 * (capsule.bottom - capsule.top) : undefined;
}
