import { spawn } from 'node:child_process';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { removeFolder } from './folders.mjs';
import { root } from './run.mjs';

/**
 * Starts a built server on a free port, with accounts of its own that are forgotten afterwards.
 * Answers its address and how to end it.
 */
export function serveForRun(out) {
  const data = mkdtempSync(join(tmpdir(), 'football-club-'));
  const child = spawn(process.execPath, [join(out, 'server', 'main.mjs'), '--port', '0', '--data', data], {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const stop = () => {
    child.kill();
    removeFolder(data);
  };
  process.on('exit', stop);
  return new Promise((started, failed) => {
    let said = '';
    child.stdout.on('data', text => {
      said += text;
      const address = /http:\/\/\S+:\d+/.exec(said);
      if (address) started({ address: address[0], stop });
    });
    child.on('exit', code => failed(new Error(`The server ended with ${code}: ${said}`)));
  });
}
