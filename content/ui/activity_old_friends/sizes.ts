/** The room of one side's page, and of what one of its tabs shows. */
export const SIDE = { width: 608, height: 810 }
export const TAB = { width: 608, height: 716 }
