/** How much of the screen home's bars cover. The ground of a page fills the screen; what it says stands between them. */
export const homeBars = { top: 132, bottom: 120 } as const
