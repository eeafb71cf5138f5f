import { functions } from './tables/functions'

/** With how many trophies a function opens: the id of a condition of trophies is their number. */
export const trophiesFor = (id: number): number =>
  Number(functions.rows.find(row => row.id === id)!.condition)
