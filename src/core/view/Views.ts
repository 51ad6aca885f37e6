/**
 * What each view is opened with, by `module:path` of its prefab, the module in lower case. A view adds its own beside its
 * class: `declare module '…/core/view/Views' { interface Views { 'bag:prefab_item': ItemView['args'] } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the views
export interface Views {}

/** All views of these names. A module that only the running view knows may be any. */
type Named<Module extends string, Path extends string> = Extract<keyof Views, `${Lowercase<Module>}:${Path}`>;

/** What openers take for a view: nothing, unless it says otherwise. For a path that is read from a table, anything. */
export type ArgsOf<Module extends string, Path extends string> = string extends Path
  ? unknown[]
  : [Named<Module, Path>] extends [never]
    ? []
    : Views[Named<Module, Path>] | (string extends Module ? [] : never);
