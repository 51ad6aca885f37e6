/*
 * Draws the dialog's down arrow and wide banners composed from their own path: tone, icon and up
 * to twelve characters of text.
 */
import { icon } from '../icon';
import { letters } from '../lettering';
import { type ToneName, tones } from '../palette';
import type { RuleSet } from '../rules';
import { svg } from '../svg';

async function banner(tone: string, symbol: string, text: string): Promise<string> {
  // The tone comes unchecked from the path, so an unknown one falls back to green.
  const { light, dark } = tones[tone as ToneName] ?? tones.green;
  const ground = `<rect x="4" y="4" width="720" height="235" rx="28" fill="${light}" stroke="${dark}" stroke-width="8"/>`;
  // The icon is centred at 130 and the text at 470, limited to 440 wide.
  return svg(
    728,
    243,
    ground + (await icon(symbol, 130, 121, 170)) + (await letters(text, 470, 121, 76, { maxWidth: 440 })),
  );
}

/** The publisher's dialogs, and the banners that its stand-in names. */
export const rules: RuleSet = {
  bxdialogsdk: [
    [
      /^ui\/bx_down_arrow$/,
      () =>
        svg(
          28,
          18,
          '<path d="M3 3 14 14 25 3" fill="none" stroke="#555" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>',
        ),
    ],
    [/^banner\/(\w+)\/([\w-]+)\/(.{1,12})$/, banner],
  ],
};
