/** Loads what every screen leans on: each folder here registers its components and fills its slots in an `index.ts`. */
import.meta.glob('./*/index.ts', { eager: true });
