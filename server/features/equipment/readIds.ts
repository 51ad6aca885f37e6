import { BAD_ARGUMENT } from '../../net/Arguments';
import { demand } from '../../net/Refusal';

/** Ids joined by ",": none twice, and no more than `most`. */
export function readIds(text: string, most: number): number[] {
  demand(/^(-?[1-9]\d{0,8}(,-?[1-9]\d{0,8})*)?$/.test(text), BAD_ARGUMENT);
  const ids = text ? text.split(',').map(Number) : [];
  demand(new Set(ids).size === ids.length, '同一件材料不能重复选择');
  demand(ids.length <= most, `一次最多选择${most}件`);
  return ids;
}
