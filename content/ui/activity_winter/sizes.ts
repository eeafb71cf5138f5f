/** The room of a tab's page. */
export const TAB = { width: 608, height: 636 }
/** The widths of a level's row: its number and its free rewards. The advanced ones have the rest. */
export const TRACK = { level: 110, free: 190 }
export const LEVEL_HEIGHT = 124
