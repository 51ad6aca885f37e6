/** Keys of the texts of what helps a whole side, by the key of its picture. */
export class BuffData {
  static readonly map: ReadonlyMap<string, { name: string; intro: string }> = new Map([
    ['cpzh', { name: 'text18497', intro: 'text18496' }],
  ]);
}
