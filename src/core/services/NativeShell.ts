import type { Photo } from '../../engine/draw/photos';
import type { NativeFiles } from './NativeFiles';

/** The engine's way to the shell around a native build: named events, each with one text. */
export interface NativeShell {
  send(event: string, text: string): void;
  on(event: string, listener: (text: string) => void): void;
  /** Drops the listeners of an event, or all of them. */
  off(event?: string): void;
  /** The way to the publisher's SDK on Android and iOS: a method's name with a text. Results go to the one latest listener. */
  callMethod?(method: string, text: string): void;
  onResult?(listener: (name: string, text: string) => void): void;
  /** The same on HarmonyOS, where each message has a reply. */
  postMessage?(message: string, text: string): Promise<string>;
  readonly files?: NativeFiles;
  /** Writes a PNG file into the app's own folder; false when it can't. */
  saveImage?(fileName: string, photo: Photo): boolean;
  /** HarmonyOS shells take messages through a static method in place of events. */
  callStatic?(classPath: string, method: string, params: string, isSync: boolean): void;
}
