import { renameBox } from '../../kit/dialogs/rename';

/** Renames the association. */
export default renameBox('prefab_rename_union', '足协改名', 0);
