import { quickWord } from '../theme/quickWord'

/** A quick word for the bubble. */
export const ItemChatWordRender = quickWord(189)
