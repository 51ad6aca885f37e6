import { touches } from '../../engine/input/TouchHub';

/** For a button that stays, and does something else from now on: the second of two quick taps is not for that. */
export const showsNew = (seconds?: number): void => touches.secondTap?.showsNew(seconds);

/** For an offer that often opens by itself, where somebody is still tapping rewards or a talk away: once it shows. */
export const catchUnmeantTap = (): void => touches.secondTap?.opensUnasked();

/** For the reply to a press that pays at once for something new to look at, or after which the next row moves up. */
export const seenFirst =
  <Reply extends unknown[]>(show: (...reply: Reply) => void) =>
  (...reply: Reply): void => {
    showsNew();
    show(...reply);
  };
