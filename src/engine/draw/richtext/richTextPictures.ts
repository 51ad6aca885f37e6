import type { Picture } from '../../assets/Picture';

/** Where rich texts get the pictures that they name. Filled by the game at its start. */
export const richTextPictures = {
  /** Answers at once or later, with null when there is no such picture. The text takes a reference of its own. */
  find: (_name: string, done: (picture: Picture | null) => void): void => done(null),
};
