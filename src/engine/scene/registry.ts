import type { Component } from './Component';

// biome-ignore lint/suspicious/noExplicitAny: component classes have constructors of their own
export type ComponentClass<T extends Component = Component> = abstract new (...args: any[]) => T;
type ConcreteClass = new () => Component;

const classes = new Map<string, ConcreteClass>();
const names = new Map<unknown, string>();

/** Gives a component class the name that prefabs and look-ups use. It survives minification. */
export function registerComponent(name: string, cls: ConcreteClass): void {
  const known = classes.get(name);
  if (known && known !== cls) throw new Error(`Two component classes are registered as "${name}".`);
  classes.set(name, cls);
  names.set(cls, name);
}

export function componentClass(name: string): ConcreteClass | undefined {
  return classes.get(name);
}

/** The registered name, or the class's own name where it was never registered. */
export function componentName(component: Component): string {
  return names.get(component.constructor) ?? component.constructor.name;
}
