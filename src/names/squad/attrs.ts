/** The eight attributes: `resist` is the header, `keep` the save. */
export const ATTR_KEYS = ['hp', 'att', 'keep', 'intercept', 'def', 'kick', 'resist', 'pass'] as const;

export type AttrKey = (typeof ATTR_KEYS)[number];
export type Attrs = Record<AttrKey, number>;

/** Where a card's attributes come from. */
export const ATTR_SOURCES = [
  'attrSmall',
  'attrSkill',
  'attrEquip',
  'attrFormation',
  'attrCoach',
  'attrFifa',
  'attrTitle',
  'attrCollection',
  'attrSkin',
  'attrGreatMember',
  'attrNumberSkill',
] as const;

export type AttrSource = (typeof ATTR_SOURCES)[number];

/** A card's attributes by their sources: `attrSmall` is his own part, `attrAll` the sum. */
export type AttrBreakdown = Record<AttrSource | 'attrAll', Attrs>;
