/*
 * Builds the notice list's tab from the shared column tab.
 */
import { columnTab } from '../../kit/columnTab';

export default columnTab('prefab_notice_left_node');
