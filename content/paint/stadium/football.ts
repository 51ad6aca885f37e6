import { color } from '../palette';
import { circle, group, path } from '../svg';

const pentagon = (radius: number): string =>
  `M${[0, 1, 2, 3, 4].map(i => `${(radius * Math.sin(i * 0.4 * Math.PI)).toFixed(1)} ${(-radius * Math.cos(i * 0.4 * Math.PI)).toFixed(1)}`).join('L')}Z`;

/** A ball of radius 60 around 0, 0, without light on it: it may be turned. */
export function football(): string {
  const panels = [0, 1, 2, 3, 4].map(i =>
    group(
      `rotate(${i * 72})`,
      path('M0 -20V-40', { line: color.ink, width: 4 }),
      group('translate(0 -58) rotate(180)', path(pentagon(20), { fill: color.ink })),
    ),
  );
  return (
    circle(0, 0, 56, { fill: color.white }) +
    `<clipPath id="ball"><circle r="56"/></clipPath><g clip-path="url(#ball)">${panels.join('')}</g>` +
    path(pentagon(22), { fill: color.ink }) +
    circle(0, 0, 56, { line: color.ink, width: 8 })
  );
}
