/** Parts the opening of a mark from what follows; takes no room and is not seen. */
const JOINER = '\u2060'

/** Makes a text that comes from another player safe for a rich field: it shows as written and marks nothing. */
export const escapeMarkup = (text: string): string => text.replace(/[[<]/g, `$&${JOINER}`)
