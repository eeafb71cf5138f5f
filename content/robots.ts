/** The rows of "AIConfigTableData". A match names its robot by one of these. */
export const Robot = { plain: 1, gentle: 6, novice: 5, easy: 2, middle: 3, hard: 4, standIn: 999 } as const
