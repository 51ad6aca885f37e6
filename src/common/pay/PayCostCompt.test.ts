import { afterEach, expect, it, vi } from 'vitest';
import { ResLoader } from '../../core/assets/ResLoader';
import { Label } from '../../engine/draw/text/Label';
import { Node } from '../../engine/scene/Node';
import { PayCostCompt } from './PayCostCompt';

vi.mock('../../core/text/LanguageMgr', () => ({
  getText: (key: string, value: unknown) => `${key === 'text00296' ? '¥' : ''}${value}`,
}));

afterEach(() => vi.restoreAllMocks());

it.each([
  [1, '¥6', '0.07元起，满30送', undefined],
  [10, '60', '0.7元起，满300送', true],
])('writes prices at a ratio of %s', (ratio, price, text, hasCoin) => {
  vi.spyOn(PayCostCompt.prototype, 'payRatio', 'get').mockReturnValue(ratio);
  vi.spyOn(ResLoader.prototype, 'setSpriteFrame').mockImplementation(() => {});
  const node = new Node('price');
  const label = node.add(Label);
  const cost = node.add(PayCostCompt);
  cost.costNumber = 6;
  expect([label.text, node.find('douyin_money')?.active]).toEqual([price, hasCoin]);
  cost.priceString = '0.07元起，满30送';
  expect([label.text, node.find('douyin_money')?.active ?? false]).toEqual([text, false]);
});
