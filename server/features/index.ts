/** Loads every feature: a file or a folder here registers its handlers and slices when it is loaded. */
import.meta.glob(['./*.ts', './*/index.ts', '!./*.test.ts'], { eager: true });
