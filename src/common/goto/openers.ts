import { gcore } from '../../core/gcore';

/** For tables of jumps and buttons: what opens this view when it is called. */
export const view =
  (path: string, module: string, ...values: unknown[]) =>
  () =>
    gcore.uiMgr.openUI(path, module, null, ...values);

/** The same for a screen of the panel stack. */
export const panel =
  (path: string, module: string, ...values: unknown[]) =>
  () =>
    gcore.uiMgr.openPanel(path, module, ...values);
