import type { Given } from '@/common/net/Message'
import type { PTCL_C_Chat_Client } from '@/modules/protocol/chat'

/** What the chat asks of the modes whose rooms are shared in it. Each puts itself here. */
export const chatHooks = {
  /** By fight type: what a mode adds to the invitation to its room. */
  roomFields: {} as Record<number, (() => Given<PTCL_C_Chat_Client>) | undefined>,
}
