import '../engine/components';

// Every screen may use these, so that their code comes with the first page.
import.meta.glob('../widgets/*/index.ts', { eager: true });
