import type { Head } from '@/modules/panels/showHead'
import type { Int64 } from '@/utils/Int64'

/** Somebody to talk to in private. */
export interface Partner extends Head {
  readonly roleID: Int64
  readonly nickName: string
  readonly showID: string
  readonly sociatyName?: string
}

/** One private conversation. */
export interface VOChatPrivateChatSimData {
  partner: Partner
  noReadNum: number
}
