import { functions } from './tables/functions'

/** With how many trophies, or at which level, a function opens: the id of a condition is that number. */
export const opensAt = (id: number): number => Number(functions.rows.find(row => row.id === id)!.condition)
