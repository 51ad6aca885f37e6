/** Each file here defines the activities of one family. */
import.meta.glob(['./**/*.ts', '!./index.ts', '!./**/*.test.ts'], { eager: true });
