/** Importing this registers the views of the module: each folder here lists its own in an `index.ts`. */
import.meta.glob('./*/index.ts', { eager: true });
