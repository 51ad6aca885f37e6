/** All prefabs by module, each a link to itself. */
export async function showList(parent: HTMLElement): Promise<void> {
  // The file maps each module's name to the paths of its prefabs.
  const modules: Record<string, string[]> = await (await fetch('/content/prefabs.json')).json();
  const list = document.createElement('main');
  list.style.cssText =
    'height: 100%; overflow: auto; padding: 1em; box-sizing: border-box; color: white; font: 16px sans-serif';
  for (const [module, paths] of Object.entries(modules)) {
    const title = document.createElement('h2');
    title.textContent = module;
    list.append(title, ...paths.map(path => linkTo(module, path)));
  }
  parent.append(list);
}

function linkTo(module: string, path: string): HTMLElement {
  const link = document.createElement('a');
  link.textContent = path;
  // The page reads module and path from its query when it starts. URLSearchParams escapes them, so
  // club/row is written as club%2Frow and read back whole.
  link.href = `?${new URLSearchParams({ module, path })}`;
  link.style.cssText = 'display: inline-block; margin: 0 1em 0.5em 0; color: #fde68a';
  return link;
}
