const LARGE = 4;
const LEADING_PARTS = ['user', 'pirwalt', 'korvel', 'folmet', 'sevtan', 'nubrik'];

/** The factor by which the art of a character is scaled, by skin key. */
export class RoleScale {
  /** The review edition has its own skins, which begin with "bs". */
  static readonly map: ReadonlyMap<string, number> = new Map(
    LEADING_PARTS.flatMap(key => [key, `bs${key}`]).map(key => [key, LARGE]),
  );

  static getScale(skin: string): number {
    return RoleScale.map.get(skin) ?? 1;
  }
}
