/** Importing this registers every table and list. */
export { DynamicTableView } from './DynamicTableView';
export { TableView } from './TableView';
export { TableView2 } from './TableView2';
export { TableView3 } from './TableView3';
