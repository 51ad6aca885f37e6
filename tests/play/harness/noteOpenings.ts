import { vi } from 'vitest';
import { gcore } from '../../../src/core/gcore';
import { GameModule } from '../../../src/names/GameModule';

/**
 * From now on, views of other modules than the common one are noted instead of opened. Answers a function that takes the notes:
 * "module:path", then the view's values.
 */
export function noteOpenings(): () => unknown[][] {
  const { openUI } = gcore.uiMgr;
  const openings: unknown[][] = [];
  vi.spyOn(gcore.uiMgr, 'openUI').mockImplementation(async (path, module, callback, ...values) => {
    if (module === GameModule.Common) return openUI(path, module, callback, ...values);
    openings.push([`${module}:${path}`, ...values]);
    return null;
  });
  vi.spyOn(gcore.uiMgr, 'openPanel').mockImplementation((path, module, ...values) =>
    gcore.uiMgr.openUI(path, module, null, ...values),
  );
  return () => openings.splice(0);
}
