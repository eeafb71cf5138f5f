import { quickWord } from '../theme/quickWord'

/** A quick word for the battle's window. */
export const ItemChatWord = quickWord()
