/** Walking, for the town, the plaza and the shared scenes. Importing this registers what their prefabs name. */
export { Parallax } from './Parallax';
