import { chatLine } from '../theme/chat'

/** The player's own line. */
export const ItemChatMainSelf = chatLine('right')
