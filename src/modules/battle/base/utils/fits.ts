/** In tables and entries, it stands for every hero, level or side. */
export const ANY = -1

export const fits = (wanted: number, value: number | undefined): boolean => wanted === ANY || wanted === value
