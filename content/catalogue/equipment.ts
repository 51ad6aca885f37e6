/** A piece of equipment; its picture is `texture/equip/<pic>`. */
export interface Equipment {
  id: number;
  name: string;
  pic: string;
  /** Where it is worn, 1 to 6. */
  place: number;
  quality: number;
  intro: string;
}

const places: [pic: string, name: string][] = [
  ['shoe', '战靴'],
  ['glove', '手套'],
  ['shirt', '战袍'],
  ['short', '球裤'],
  ['sock', '球袜'],
  ['guard', '护腿板'],
];

/** Names of the sets, from the plainest quality to the rarest. */
const sets = ['新秀', '疾风', '猎影', '烈阳', '王者', '传奇'];

export const equipment: readonly Equipment[] = sets.flatMap((set, row) =>
  places.map(([pic, name], column) => ({
    id: 3001 + row * 10 + column,
    name: `${set}${name}`,
    pic: `${pic}_${row + 1}`,
    place: column + 1,
    quality: row + 1,
    intro: `${set}套装的一部分，集齐更多部件可以激活套装属性。`,
  })),
);

const byId = new Map(equipment.map(piece => [piece.id, piece]));

export const equipmentById = (id: number): Equipment | undefined => byId.get(id);
