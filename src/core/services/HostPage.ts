import type { Photo } from '../../engine/draw/photos';

/** What a mini-game host says of its screen, in its own pixels. */
export interface HostSystemInfo {
  platform?: string;
  pcPlatform?: string;
  screenWidth: number;
  screenHeight: number;
  statusBarHeight: number;
  /** Not every device has one. */
  safeArea?: { y: number; height: number };
}

/** The host's own menu button, which floats over the game. */
export interface Capsule {
  top: number;
  bottom?: number;
  height: number;
}

/** Files that a host keeps for the game. Every operation fails when the host reports a failure. */
export interface HostFiles {
  readonly userDataPath: string;
  list(directory: string): Promise<string[]>;
  /** Size in bytes, and when the file was last changed. */
  info(path: string): Promise<{ size: number; modified: number }>;
  remove(path: string): Promise<void>;
}

/** The way from a picture into the device's photo album. */
export interface HostAlbum {
  /** Answers the path of a temporary file, or nothing when that could not be written. */
  exportPng(photo: Photo): Promise<string | undefined>;
  /** The player may refuse. */
  save(file: string): Promise<boolean>;
  /** The host's own short message. */
  toast(text: string): void;
}

/** Whether the game is played inside an advert for it. */
export interface DirectPlayStatus {
  isInDirectGameAd: boolean;
  /** The advert's own cover still lies over the game. */
  isInMask: boolean;
  isEndByAbnormal: boolean;
}

/** How a host has started the game. */
export interface LaunchOptions {
  scene?: string;
  [key: string]: unknown;
}

/** The object that a mini-game host offers its games. What a host lacks is absent. */
export interface HostPage {
  launchOptions?(): LaunchOptions | undefined;
  directPlay?(): DirectPlayStatus;
  onDirectPlayChange?(listener: (status: DirectPlayStatus) => void): void;
  keepScreenOn?(): void;
  isHighPerformance?(): boolean;
  systemInfo?(): HostSystemInfo;
  /** For hosts that answer later. */
  querySystemInfo?(done: (info: HostSystemInfo) => void): void;
  capsule?(): Capsule | undefined;
  hasCapability?(name: string, done: (exists: boolean) => void): void;
  copyText?(text: string): Promise<boolean>;
  readonly files?: HostFiles;
  readonly album?: HostAlbum;
}
