import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'libsql';

/** One slice of one owner, as JSON. */
export interface SavedSlice {
  owner: string;
  name: string;
  text: string;
}

export const SAVE_FILE = 'world.sqlite';

/** The database of a world: one row a slice. */
export class SaveFile {
  private readonly database: Database.Database;
  private readonly put: Database.Statement<[string, string, string]>;

  constructor(folder: string) {
    mkdirSync(folder, { recursive: true });
    this.database = new Database(join(folder, SAVE_FILE));
    this.database.exec(`
      PRAGMA journal_mode = WAL;
      PRAGMA synchronous = FULL;
      CREATE TABLE IF NOT EXISTS slices (
        owner TEXT NOT NULL,
        name TEXT NOT NULL,
        text TEXT NOT NULL,
        PRIMARY KEY (owner, name)
      );
    `);
    this.put = this.database.prepare('INSERT OR REPLACE INTO slices (owner, name, text) VALUES (?, ?, ?)');
  }

  /** The texts of all slices, by owner and name. */
  read(): Map<string, Map<string, string>> {
    const owners = new Map<string, Map<string, string>>();
    const rows = this.database.prepare('SELECT owner, name, text FROM slices ORDER BY owner').all() as SavedSlice[];
    for (const { owner, name, text } of rows) owners.set(owner, (owners.get(owner) ?? new Map()).set(name, text));
    return owners;
  }

  /** Saves all or none. They are on the disk when it returns. */
  write(slices: readonly SavedSlice[]): void {
    if (slices.length === 0) return;
    this.database.exec('BEGIN IMMEDIATE');
    try {
      for (const { owner, name, text } of slices) this.put.run(owner, name, text);
      this.database.exec('COMMIT');
    } catch (error) {
      // A full disk may have ended the transaction already.
      if (this.database.inTransaction) this.database.exec('ROLLBACK');
      throw error;
    }
  }

  close(): void {
    this.database.close();
  }
}
