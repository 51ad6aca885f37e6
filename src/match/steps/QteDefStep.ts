import { ChoiceStep } from './ChoiceStep';

/** The user chooses how his keeper meets the shot. */
export class QteDefStep extends ChoiceStep {}
