import { kitOf } from '../../../catalogue/kits';
import { titleLooks } from '../../../catalogue/looks';
import { icon } from '../../icon';
import { letters } from '../../lettering';
import { color, qualityTone } from '../../palette';
import type { Painter, Rule, RuleSet } from '../../rules';
import { themeOf } from '../../stadium/themes';
import { ribbon } from '../../surfaces';
import { circle, outlined, path, rect, svg } from '../../svg';
import { itemPicture, SHIRT } from '../items';

const TITLE_SIGNS = ['seedling', 'clipboard', 'shield', '1st-place-medal', 'glowing-star', 'trophy', 'crown'];

const titleRules = titleLooks.flatMap(({ pic, name, quality }, i): Rule[] => {
  const sign = TITLE_SIGNS[i % TITLE_SIGNS.length];
  const banner = async () =>
    svg(
      260,
      80,
      ribbon(260, 80, qualityTone(quality)) +
        (await icon(sign, 62, 32, 46, 2)) +
        (await letters(name, 148, 33, 26, { maxWidth: 128 })),
    );
  return [
    [RegExp(`^texture/match/(?:spec_)?${pic}$`), banner],
    [RegExp(`^texture/res/sprite_${pic}$`), () => itemPicture([sign, 'label'])],
  ];
});

/** In the colours that the side wears in a match. */
export const shirt: Painter = key => {
  const kit = kitOf(key);
  return svg(
    100,
    100,
    outlined(path(SHIRT, { fill: kit.shirt }), 3) +
      path('M32 12Q40 22 50 22T68 12M6 42 19 47M94 42 81 47', { line: kit.trim, width: 5 }) +
      rect(21, 52, 58, 12, 0, { fill: kit.trim }) +
      circle(64, 38, 5, { fill: kit.trim }),
  );
};

const pitch: Painter = key => {
  const { sky, grass, lines, boards } = themeOf(key);
  const chalk = { line: lines, width: 3 };
  const stripes = Array.from({ length: 8 }, (_, i) => rect(12 + i * 37, 52, 37, 118, 0, { fill: grass[i % 2] }));
  return svg(
    320,
    182,
    rect(3, 3, 314, 176, 16, { fill: sky, line: color.ink, width: 5 }) +
      rect(12, 38, 296, 14, 0, { fill: boards }) +
      stripes.join('') +
      path('M24 62H296V160H24ZM160 62V160M24 86H64V136H24M296 86H256V136H296', chalk) +
      circle(160, 111, 22, chalk),
  );
};

/** What a club can show of itself. */
export const rules: RuleSet = {
  common: [
    ...titleRules,
    [/^texture\/teamclothes\/(\w+)$/, shirt],
    [/^texture\/teamfield\/sprite_(\w+)$/, pitch],
    [/^texture\/res\/sprite_ban$/, () => itemPicture('prohibited')],
  ],
};
