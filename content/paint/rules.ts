/** What a rule's painter is given: the groups of its pattern, then the whole path. */
export type Painter = (...parts: string[]) => string | Promise<string>;

/** A pattern of picture paths and who draws them. */
export type Rule = [pattern: RegExp, painter: Painter];

/** The rules of one module; `any` holds for every module after its own. */
export type RuleSet = Partial<Record<string, Rule[]>>;

const files = import.meta.glob<RuleSet>('./rules/**/*.ts', { eager: true, import: 'rules' });
const nameOf = (file: string) => file.slice(file.lastIndexOf('/'));
const byModule = new Map<string, Rule[]>();
/** Where two files have a rule for a path, their names decide, whatever folders they lie in. */
const inOrder = Object.keys(files).sort((a, b) => (nameOf(a) < nameOf(b) ? -1 : 1));
for (const set of inOrder.map(file => files[file]!))
  for (const [module, rules = []] of Object.entries(set))
    byModule.set(module, [...(byModule.get(module) ?? []), ...rules]);

export interface Match {
  painter: Painter;
  parts: string[];
}

/** The first rule for a path, the module's own ones before the common ones. */
export function findRule(module: string, path: string): Match | undefined {
  for (const [pattern, painter] of [...(byModule.get(module) ?? []), ...(byModule.get('any') ?? [])]) {
    const found = pattern.exec(path);
    if (found) return { painter, parts: [...found.slice(1), path] };
  }
  return undefined;
}
