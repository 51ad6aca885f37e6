import { readFile } from 'node:fs/promises';
import { join, posix } from 'node:path';
import { type Answer, textAnswer } from './Answer';
import { typeOfFile } from './contentTypes';

/** Answers files of a built page. Names with a hash in them never change. */
export async function answerPage(folder: string, path: string): Promise<Answer> {
  // On Windows, a \ leads out of the folder just as a / does.
  const name = posix.normalize(`/${decodeURIComponent(path)}`.replaceAll('\\', '/'));
  const file = name.endsWith('/') ? `${name}index.html` : name;
  try {
    const body = await readFile(join(folder, file));
    return { status: 200, type: typeOfFile(file), body, isFixed: file.startsWith('/assets/') };
  } catch {
    return textAnswer(404, `There is no page ${name}.`);
  }
}
