/** The mark of the view manager's lines in the log. */
export const TAG = '[uimgr]';
/** The module of the views that every feature uses. */
export const ModuleCommon = 'common';
