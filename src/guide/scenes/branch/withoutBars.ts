import { gcore } from '../../../core/gcore';
import { setShown } from '../../../core/view/widgets';

/** Plays something with a clear view of the street; the bars come back whatever happens. */
export async function withoutBars(
  play: () => Promise<void>,
  layers = [gcore.uiMgr.popupLayer, gcore.uiMgr.uiLayer],
): Promise<void> {
  for (const layer of layers) setShown(layer, false);
  try {
    await play();
  } finally {
    for (const layer of layers) setShown(layer, true);
  }
}
