export const FIRST_ORDINARY_PLACE = 11
/** Stands for every place behind the list's end. */
const BEYOND_THE_LIST = 101

/** The place whose prize a player gets. Whoever has spent too little gets an ordinary one, wherever they stand. */
export function prizePlace(place: number, hasSpentEnough: boolean): number {
  const listed = Math.min(place || BEYOND_THE_LIST, BEYOND_THE_LIST)
  return hasSpentEnough ? listed : Math.max(listed, FIRST_ORDINARY_PLACE)
}
