import type { Given } from '@/common/net/Message'
import type { PTCL_C_Chat_Client } from '@/modules/protocol/chat'
import type { VOChatItem } from './vos/VOChatItem'

/** What the chat asks of the modes whose rooms are shared in it. Each puts itself here. */
export const chatHooks = {
  /** By fight type: what a mode adds to the invitation to its room. */
  roomFields: {} as Record<number, (() => Given<PTCL_C_Chat_Client>) | undefined>,
  /** By fight type: for rooms whose guests have something to choose before they come in. */
  joinRoom: {} as Record<number, ((line: VOChatItem) => void) | undefined>,
  isBountyBossOn: (): boolean => false,
  mythicPlus: {
    checkCanEnter: (): boolean => false,
    /** The keys by which rooms are filtered, and the highest level of any. */
    allKeys: (): readonly { readonly id: number; readonly name: string }[] => [],
    topLevel: (): number => 0,
    /** Of the player's team for this key. */
    fightValue: (_key: number): number => 0,
  },
}
