/** Importing this registers every table and list. */
export { DynamicTableView } from './DynamicTableView';
export { ListView } from './ListView';
export { ListView2 } from './ListView2';
export { ListView3 } from './ListView3';
export { ListViewItem } from './ListViewItem';
export { TableItemSorting2d } from './TableItemSorting2d';
export { TableView } from './TableView';
export { TableView2 } from './TableView2';
export { TableView3 } from './TableView3';
