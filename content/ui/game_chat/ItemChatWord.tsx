import { quickWord } from '../theme/quickWord'

/** A quick word for the battle's window: three stand side by side. */
export const ItemChatWord = quickWord(197)
