/** How a pack of a chain is had. One for items or for a video is free where its price is 0. */
export const PositionType = { money: 1, items: 2, video: 3 } as const
