/** 1, 2 and so on. */
export const upTo = (last: number): number[] => Array.from({ length: last }, (_, at) => at + 1)
