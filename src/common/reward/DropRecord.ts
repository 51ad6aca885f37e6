import type { ItemRecord } from '../../model/records/ItemRecord';
import type { AttrKey } from '../../names/squad/attrs';

type Attributes = Partial<Record<AttrKey, number>>;

/** A reward, with all that its views read. */
export interface DropRecord extends ItemRecord, Attributes {
  dropType: number;
  /** How many the player holds; 1 on a football player who is the first of his kind. */
  currNum?: number;
  /** The first of his kind is known from the handbook already. */
  handbook?: number | boolean;
  /** What a jersey's number does. */
  skillName?: string;
  /** The slot that a piece of equipment is for. */
  equipType?: number;
  attrs?: Attributes;
}

/** Servers send null for what a record lacks. */
export const withoutNulls = (record: DropRecord): DropRecord => ({
  ...Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)),
  dropType: record.dropType,
});
