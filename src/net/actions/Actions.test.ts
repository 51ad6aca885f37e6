import { expect, it } from 'vitest';
import { Actions } from './Actions';

it('merges every table without losing a record to one of the same name', () => {
  const tables = import.meta.glob<Record<string, object>>(['./*.ts', '!./Action*'], { eager: true });
  const names = Object.values(tables).flatMap(file => Object.values(file).flatMap(table => Object.keys(table)));
  expect(names.sort()).toEqual(Object.keys(Actions).sort());
});

// A frame has 32 bytes for the command and cuts off the rest.
it('holds only commands that fit a frame and templates that can be filled', () => {
  const bad = Object.values(Actions).filter(
    ({ command, args }) => command.length > 32 || !/^[ -~]+$/.test(command) || !/^(\w+ ?=\{\}(&(?!$)|$))*$/.test(args),
  );
  expect(bad).toEqual([]);
});
