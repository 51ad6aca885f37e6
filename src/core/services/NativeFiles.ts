/** The files of an installed app. Folders' paths end with a slash. */
export interface NativeFiles {
  readonly writablePath: string;
  /** The folders in which the game's files are looked for, first to last. */
  searchPaths: string[];
  isDirectoryExist(path: string): boolean;
  removeDirectory(path: string): void;
  /** Null when there is no such file. */
  read(path: string): Uint8Array | null;
  /** Makes the folders on the way. Throws when the file can't be written. */
  write(path: string, bytes: Uint8Array): void;
}
