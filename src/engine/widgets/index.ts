/** Importing this registers every widget. */
export { Button } from './Button';
export { EditBox } from './EditBox';
export { InputBlocker } from './InputBlocker';
export { Layout } from './Layout';
export { alignBelow, PinnedEdges } from './PinnedEdges';
export { ScrollView } from './ScrollView';
export { Slider } from './Slider';
export { Toggle } from './Toggle';
export { ToggleGroup } from './ToggleGroup';
