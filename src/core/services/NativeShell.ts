/** The engine's way to the shell around a native build: named events, each with one text. */
export interface NativeShell {
  send(event: string, text: string): void;
  on(event: string, listener: (text: string) => void): void;
  /** Drops the listeners of an event, or all of them. */
  off(event?: string): void;
  /** HarmonyOS shells take messages through a static method in place of events. */
  callStatic?(classPath: string, method: string, params: string, isSync: boolean): void;
}
