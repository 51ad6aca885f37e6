/** How far a task or a goal is. */
export enum TaskState {
  running = 0,
  /** Done: its reward can be claimed. */
  done = 1,
  claimed = 2,
}
