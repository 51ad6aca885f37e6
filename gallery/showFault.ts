/** Writes what went wrong over the page: whoever looks at a screen here should not need the console for it. */
export function showFault(where: string, error: unknown): void {
  const line = document.createElement('p');
  line.textContent = `${where}: ${error instanceof Error ? error.message : error}`;
  document.getElementById('faults')!.append(line);
}
