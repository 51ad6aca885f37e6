/** The upright rectangle of a text field on the screen, in design units from the lower left corner. */
export interface FieldArea {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What an edit box wants of the page while the player writes. */
export interface FieldRequest {
  readonly text: string;
  readonly input: 'text' | 'number' | 'password' | 'multiline';
  /** 0 is no limit. */
  readonly maxLength: number;
  /** In design units, as it is seen. */
  readonly fontSize: number;
  /** 0xrrggbb. */
  readonly color: number;
  /** Asked again with every frame: the box may move. */
  area(): FieldArea | null;
  /** With each change; gives back the text as the box has taken it. */
  write(text: string): string;
  /** The player has left the field. Not called after `close`. */
  done(): void;
}

export interface TextField {
  /** What code has put into the box while the player writes. */
  setText(text: string): void;
  close(): void;
}

type Opener = (request: FieldRequest) => TextField;

/** Absent where there is no page: edit boxes are then written to by `type`. */
let opener: Opener | null = null;

/** The page gives the game its real input elements here. */
export function provideTextFields(open: Opener | null): void {
  opener = open;
}

export function openTextField(request: FieldRequest): TextField | null {
  return opener?.(request) ?? null;
}
