/** Names of the events of the engine and the view manager. None of them carries anything. */
export class EventMessage {
  /** The application came to the front. */
  static readonly GAME_SHOW = 'GAME_ENTER';
  /** The application went to the back. */
  static readonly GAME_HIDE = 'GAME_EXIT';
  static readonly GAME_RESIZE = 'GAME_RESIZE';
  static readonly GAME_FULL_SCREEN = 'GAME_FULL_SCREEN';
  static readonly GAME_ORIENTATION = 'GAME_ORIENTATION';
  /** The last full-screen panel has closed: the scene shows itself again. */
  static readonly GAME_POPPANEL = 'GAME_POPPANEL';
  /** A full-screen panel covers the scene. */
  static readonly GAME_OPENPANEL = 'GAME_OPENPANEL';
  /** The player has gone to another tab, or may have: a panel has come, or is on its way, or a match has ended. */
  static readonly GAME_CHANGEPLACE = 'GAME_CHANGEPLACE';
}
