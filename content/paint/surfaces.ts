import { color, line, type Tone } from './palette';
import { path, rect, svg } from './svg';

/** A raised face with a lower lip and a soft light on top: buttons, tabs, round marks. */
export function raised(width: number, height: number, radius: number, tone: Tone, lip = 8): string {
  const edge = line.normal / 2;
  const inner = height - 2 * edge - lip;
  return [
    rect(edge, edge, width - 2 * edge, height - 2 * edge, radius, { fill: tone.dark, line: color.ink }),
    rect(2 * edge, 2 * edge, width - 4 * edge, inner - edge, radius - edge, { fill: tone.main }),
    rect(radius * 0.6, 3.5 * edge, width - radius * 1.2, inner * 0.36, Math.min(radius * 0.6, inner * 0.18), {
      fill: tone.light,
      opacity: 0.75,
    }),
  ].join('');
}

/** A flat sheet with an outline and a light inner edge: windows, cards, rows. */
export function sheet(width: number, height: number, radius: number, fill: string, edge: string, outline = 4): string {
  const half = outline / 2;
  return (
    rect(half, half, width - outline, height - outline, radius, { fill: edge, line: color.ink, width: outline }) +
    rect(outline + 3, outline + 2, width - 2 * outline - 6, height - 2 * outline - 9, radius - 5, { fill })
  );
}

/** A ribbon with folded ends. */
export function ribbon(width: number, height: number, tone: Tone): string {
  const tail = height * 0.62;
  const drop = height * 0.2;
  const end = (x: number, way: number) =>
    path(
      `M${x} ${drop}h${way * tail}v${height - drop - 2}h${-way * tail}l${way * tail * 0.4} ${-(height - drop - 2) / 2}Z`,
      { fill: tone.dark, line: color.ink },
    );
  return (
    end(3, 1) +
    end(width - 3, -1) +
    rect(tail * 0.62, 2, width - tail * 1.24, height - drop - 2, 10, { fill: tone.main, line: color.ink }) +
    rect(tail * 0.62 + 8, 7, width - tail * 1.24 - 16, (height - drop) * 0.24, 5, { fill: tone.light, opacity: 0.7 })
  );
}

/** A whole picture: a flat button that stretches. */
export const pill = ({ main, dark }: Tone): string =>
  svg(
    120,
    64,
    rect(2, 2, 116, 60, 20, { fill: dark, line: color.ink }) + rect(5, 5, 110, 48, 17, { fill: main }),
    [24, 24, 24, 26],
  );
