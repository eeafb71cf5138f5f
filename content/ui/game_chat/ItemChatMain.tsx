import { chatLine } from '../theme/chat'

/** Another player's line. */
export const ItemChatMain = chatLine('left')
