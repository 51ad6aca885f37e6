/** Importing this registers every table. */
import './DynamicTableView';
import './TableItemSorting2d';
import './TableView';
import './TableView2';
import './TableView3';
