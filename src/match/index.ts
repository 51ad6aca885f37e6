export { Battle } from './Battle';

// Flows, skills and panels join the match from an `index.ts` of their folder.
import.meta.glob(['./*/index.ts', './*/*/index.ts'], { eager: true });
