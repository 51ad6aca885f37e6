import { gcore } from '../../core/gcore';
import type { ArgsOf } from '../../core/view/Views';

/** For tables of jumps and buttons: what opens this view when it is called. It also tells which view that is. */
export const view = <Path extends string, Module extends string>(
  path: Path,
  module: Module,
  ...values: ArgsOf<Module, Path>
) => Object.assign(() => gcore.uiMgr.openUI(path, module, null, ...values), { path, module });

/** The same for a screen of the panel stack. */
export const panel =
  <Path extends string, Module extends string>(path: Path, module: Module, ...values: ArgsOf<Module, Path>) =>
  () =>
    gcore.uiMgr.openPanel(path, module, ...values);
