import type { TestProject } from 'vitest/node';
import { buildForRun } from '../../scripts/builds.mjs';
import { launchChromium } from '../../scripts/chromium.mjs';

declare module 'vitest' {
  interface ProvidedContext {
    /** Folder of the build that the tests run. */
    build: string;
  }
}

/** Builds once for all browser tests, and finds out early whether there is a browser. */
export default async function setup(project: TestProject): Promise<void> {
  await (await launchChromium()).close();
  project.provide('build', await buildForRun());
}
