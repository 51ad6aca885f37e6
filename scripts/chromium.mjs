import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';
import { run, tool } from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** The setting CHROMIUM, a browser on the path, or the test tool's own; undefined when there is none. */
function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = folders.flatMap(folder => NAMES.map(name => join(folder, name))).find(existsSync);
  return onPath ?? [chromium.executablePath()].find(existsSync);
}

/** Makes sure that there is a browser: installs one when none is found. Throws when that fails. */
export async function ensureChromium() {
  if (findChromium()) return;
  console.log('No Chromium found, installing one …');
  if (process.getuid?.() === 0 && (await run('apt-get', ['update'])) === 0)
    await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], {
      DEBIAN_FRONTEND: 'noninteractive',
    });
  if (!findChromium()) await tool('playwright-core', ['install', 'chromium']);
  if (!findChromium())
    throw new Error('Chromium could not be installed. Install it, or name it in the setting CHROMIUM.');
}

export async function launchChromium() {
  await ensureChromium();
  return chromium.launch({
    executablePath: findChromium(),
    args: [
      ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--ignore-gpu-blocklist',
      '--disable-dev-shm-usage',
      '--mute-audio',
    ],
  });
}
