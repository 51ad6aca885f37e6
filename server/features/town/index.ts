// Each file of this folder registers its own commands.
import.meta.glob(['./*.ts', '!./index.ts', '!./*.test.ts'], { eager: true });
