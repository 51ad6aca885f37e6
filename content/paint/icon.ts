import { lazy } from '../lazy';
import { hash } from './hash';
import { readPackageJson } from './packages';
import { outlined, path, star } from './svg';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases?: Record<string, { parent: string }>;
}

const set = lazy(() => readPackageJson<IconSet>('@iconify-json/fluent-emoji-flat/icons.json'));

/** Side of the icons' own drawing space. */
const SIDE = 32;

/** Drawn anew: with an outline, the collection's rays and star melt into a blot. */
const REDRAWN: Record<string, string> = {
  'glowing-star':
    path(star(16, 17.5, 14.5, 7.2), { fill: '#ffc531' }) +
    path(star(16, 17.5, 8.5, 4.2), { fill: '#ffe98a' }) +
    path(star(26, 6, 5, 1.6, 4), { fill: '#fff' }),
};

/** Whether the icon collection has this name. */
export async function hasIcon(name: string): Promise<boolean> {
  const { icons, aliases } = await set();
  return name in icons || name in (aliases ?? {});
}

/** An icon of the collection by its name, in a square around a middle point. */
export async function icon(name: string, x: number, y: number, side: number, outline = 0): Promise<string> {
  const { icons, aliases } = await set();
  const body = REDRAWN[name] ?? (icons[name] ?? icons[aliases?.[name]?.parent ?? ''] ?? icons['soccer-ball']!).body;
  // Gradients and masks are named; two icons in one picture must not share a name.
  const prefix = `i${hash(`${name} ${x} ${y}`).toString(36)}_`;
  const own = body.replace(/id="([^"]+)"/g, `id="${prefix}$1"`).replace(/url\(#([^)]+)\)/g, `url(#${prefix}$1)`);
  const scale = side / SIDE;
  const drawing = outline ? outlined(own, outline / scale) : own;
  return `<g transform="translate(${x - side / 2} ${y - side / 2}) scale(${scale})">${drawing}</g>`;
}
