/** How much of the screen home's bars cover. The ground of a page fills the screen; what it says stands between them. */
export const homeBars = { top: 132, bottom: 120 } as const
/** So much of its lower edge a page that fills the screen leaves free, if home's chat line is lifted above it. */
export const CHAT_LINE = 66
