import { buildPageModule } from '../scripts/builds.mjs';
import { launchChromium } from '../scripts/chromium.mjs';

const PAGE = 'http://bench.local/';

/** Runs a module's `run()` in a page, and answers what it answers. The file's path is given from the project's folder. */
export async function inChromium<T>(file: string): Promise<T> {
  const files = await buildPageModule(file);
  const browser = await launchChromium();
  try {
    const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
    page.on('pageerror', error => console.error(`In the page: ${error}`));
    await page.route(`${PAGE}**`, route => {
      const name = new URL(route.request().url()).pathname.slice(1);
      if (name === '') return route.fulfill({ contentType: 'text/html', body: '<!doctype html><body></body>' });
      const body = files[name];
      return body ? route.fulfill({ contentType: 'text/javascript', body }) : route.fulfill({ status: 404 });
    });
    const tools = await page.context().newCDPSession(page);
    // The page's own figure is a rough one, and waits for the collector.
    await page.exposeFunction('usedMemory', async () => {
      await tools.send('HeapProfiler.collectGarbage');
      return (await tools.send('Runtime.getHeapUsage')).usedSize;
    });
    await page.goto(PAGE);
    return await page.evaluate(async address => (await import(address)).run(), `${PAGE}main.js`);
  } finally {
    await browser.close();
  }
}
