import { BaseState } from './BaseState';

/** The actor stays where it is, in the animation that it had. */
export class NoneState extends BaseState {}
