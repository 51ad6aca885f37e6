import { type MaybeNode, setShown } from '../../../core/view/widgets';

/** Plays something with a clear view of the street; the layers come back whatever happens. */
export async function without(layers: MaybeNode[], play: () => Promise<void>): Promise<void> {
  for (const layer of layers) setShown(layer, false);
  try {
    await play();
  } finally {
    for (const layer of layers) setShown(layer, true);
  }
}
