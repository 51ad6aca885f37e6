import { BaseBuff } from '../BaseBuff';

/** His partner shields him: while he holds this, what he takes shows as 0. */
export class BuffFRZS extends BaseBuff {}
