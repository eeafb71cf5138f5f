/** The item that the hero way's tasks pay and its rewards count. */
export const HERO_WAY_STAR = 2
/** `showType` of its tasks. */
export const HERO_WAY_TASKS = 2501
