/** One number for a tween to lead from its start to its goal, shown at each step by whoever runs it. */
export class NumberTween {
  constructor(public value: number) {}
}
