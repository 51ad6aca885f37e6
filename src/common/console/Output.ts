/** What a command may do with the console. */
export interface Output {
  readonly errorLogList: readonly { date: string; message: string; stack: string }[];
  createItem(text: string): void;
  clear(): void;
  open(isOpen: boolean): void;
  toggleStats(): void;
}
