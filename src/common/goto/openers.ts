import { gcore } from '../../core/gcore';
import type { ArgsOf } from '../../core/view/Views';

/** For tables of jumps and buttons: what opens this view when it is called. */
export const view =
  <Path extends string, Module extends string>(path: Path, module: Module, ...values: ArgsOf<Module, Path>) =>
  () =>
    gcore.uiMgr.openUI(path, module, null, ...values);

/** The same for a screen of the panel stack. */
export const panel =
  <Path extends string, Module extends string>(path: Path, module: Module, ...values: ArgsOf<Module, Path>) =>
  () =>
    gcore.uiMgr.openPanel(path, module, ...values);
