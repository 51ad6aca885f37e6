/*
 * Builds the server window's zone tab from the shared column tab.
 */
import { columnTab } from '../../kit/columnTab';

export default columnTab('prefab_server_left_node');
