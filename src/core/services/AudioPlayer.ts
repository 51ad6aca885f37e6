/** One music track at a time and any number of sound effects. A sound is a path and the word that names its bundle. */
export interface AudioPlayer {
  load(): void;
  playMusicLoop(path: string, word?: string): void;
  getMusicUrl(): string | null;
  playEffect(path: string, word?: string, onPlayed?: () => void): void;
  stopEffect(): void;
  musicOn(): void;
  musicOff(): void;
  effectOn(): void;
  effectOff(): void;
  pauseAll(): void;
  resumeAll(): void;
}
