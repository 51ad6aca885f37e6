import { readdirSync, readFileSync } from 'node:fs';
import { parse } from 'opentype.js/dist/opentype.mjs';
import { expect, it } from 'vitest';
import { font } from '../src/engine/draw/text/Font';
import { FACES } from './font';
import { readPackageFile } from './paint/packages';
import { unpackWoff } from './paint/woff';

const open = async (face: string) => parse(unpackWoff(await readPackageFile(`${face}.woff`)));
const [latin, chinese] = await Promise.all([open(FACES.latin), open(FACES.chinese)]);

const filesBelow = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.test)\.(ts|json)$/.test(file))
    .map(file => `${folder}/${file}`);

const withoutComments = (code: string): string => code.replace(/\/\*[\s\S]*?\*\/|(^|\s)\/\/.*/g, '');

/** Emojis come from the device, and some characters take no room. */
const NEEDS_NO_FACE = /[\s\p{Emoji_Presentation}\p{Default_Ignorable_Code_Point}]/u;

it('has every character that texts, prefabs, the catalogue and the server write', () => {
  const lacking = ['content', 'server']
    .flatMap(filesBelow)
    .flatMap(file =>
      [...new Set(withoutComments(readFileSync(file, 'utf8')))]
        .filter(char => !NEEDS_NO_FACE.test(char) && !latin.charToGlyphIndex(char) && !chinese.charToGlyphIndex(char))
        .map(char => `${char} in ${file}`),
    );
  expect(lacking).toEqual([]);
});

it('is measured without a page as it is drawn in one', () => {
  const ascii = Array.from({ length: 95 }, (_, at) => String.fromCharCode(32 + at));
  expect(ascii.filter(char => Math.abs(font.charWidth(char) - latin.getAdvanceWidth(char, 1)) > 0.001)).toEqual([]);
});
