/** Turns asset paths into those of the chosen language. */
export interface PathMapper {
  getPath(path: string): string;
  loadResMap(bundle: unknown): void;
  setLang(code: string): void;
}
