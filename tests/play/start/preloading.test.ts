import { expect, it } from 'vitest';
import { listPrefabs } from '../../../content/prefabList';
import { preloadTable } from '../../../src/common/preload/preloadTable';

it('fetches ahead only views that exist', async () => {
  const prefabs = await listPrefabs();
  const missing = Object.entries(preloadTable).flatMap(([module, paths]) =>
    paths.filter(path => !prefabs[module.toLowerCase()]?.includes(path)).map(path => `${module}:${path}`),
  );
  expect(missing).toEqual([]);
});
