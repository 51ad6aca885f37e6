/** Replaces every "{0}", "{1}" ... by the value of that number. Places without a value stay. */
export function substitute(template: string | null | undefined, ...values: unknown[]): string {
  const list = values.length === 1 && Array.isArray(values[0]) ? values[0] : values;
  return (template ?? '').replace(/\{(\d+)\}/g, (place, index) => (index < list.length ? String(list[index]) : place));
}
