import type { Photo } from '../../engine/draw/photos';

/** The engine's way to the shell around a native build: named events, each with one text. */
export interface NativeShell {
  send(event: string, text: string): void;
  on(event: string, listener: (text: string) => void): void;
  /** Drops the listeners of an event, or all of them. */
  off(event?: string): void;
  /** Writes a PNG file into the app's own folder; false when it can't. */
  saveImage?(fileName: string, photo: Photo): boolean;
  /** HarmonyOS shells take messages through a static method in place of events. */
  callStatic?(classPath: string, method: string, params: string, isSync: boolean): void;
}
