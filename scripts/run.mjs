import { execSync, spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const projectAround = folder =>
  existsSync(new URL('package.json', folder)) ? folder : projectAround(new URL('..', folder));

/** The project's folder, also for a bench, into which this file is built. */
export const root = fileURLToPath(projectAround(new URL('..', import.meta.url)));

/** Runs a program with its output shown; answers its exit code. `onStart` gets its process. */
export function run(command, args, env = {}, onStart) {
  return new Promise(done => {
    const child = spawn(command, args, {
      cwd: root,
      stdio: ['ignore', 'inherit', 'inherit'],
      env: { ...process.env, ...env },
    });
    onStart?.(child);
    child.on('error', error => {
      console.error(`${command} could not be started: ${error.message}`);
      done(127);
    });
    child.on('exit', code => done(code ?? 1));
  });
}

const TOOLS = {
  biome: '@biomejs/biome/bin/biome',
  'playwright-core': 'playwright-core/cli.js',
  tsc: 'typescript/bin/tsc',
  vitest: 'vitest/vitest.mjs',
};

/** The script of one of the installed packages' programs. What stands in `.bin` differs from system to system. */
export const scriptOf = name => join(root, 'node_modules', TOOLS[name]);

export const tool = (name, args, env) => run(process.execPath, [scriptOf(name), ...args], env);

/** True when each package of the lock file is there in the locked version. */
function isInstalled() {
  const installedFile = join(root, 'node_modules', '.package-lock.json');
  if (!existsSync(installedFile)) return false;
  const wanted = JSON.parse(readFileSync(join(root, 'package-lock.json'), 'utf8')).packages;
  const installed = JSON.parse(readFileSync(installedFile, 'utf8')).packages;
  return Object.entries(wanted).every(
    ([path, entry]) => path === '' || entry.optional || installed[path]?.version === entry.version,
  );
}

/** Installs the packages when some are missing. Ends the process when that fails. */
export async function installPackages() {
  if (isInstalled()) return;
  console.log('Installing packages …');
  try {
    // Through a shell: Windows finds npm in no other way.
    execSync('npm ci --ignore-scripts --no-audit --no-fund', { cwd: root, stdio: 'inherit' });
  } catch {
    console.error('The packages could not be installed: npm says why.');
    process.exit(1);
  }
}
