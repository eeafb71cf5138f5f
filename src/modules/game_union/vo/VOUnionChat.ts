/*
 * Turns chat lines, guild log records and fight records into one shape with a time and a chat
 * item, so that a single list can hold all three. Log and fight records become notices, whose text
 * is put together here from translated patterns.
 */
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { ChatType } from '@/modules/chat/chatKinds'
import { VOChatItem } from '@/modules/chat/vos/VOChatItem'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_T_Sociaty_FightLog, PTCL_T_Sociaty_Log } from '@/modules/protocol/sociaty'
import type { Int64 } from '@/utils/Int64'
import { LogType } from '../guildKinds'

/** An entry of the guild's chat. What the log tells is a line of the kind `notice`. */
export interface VOUnionChat {
  readonly m_logTime: number
  readonly m_voChat: VOChatItem
}

export const jobName = (job: number | string): string => word(`sociaty_job_${job}`)

export const entryOfLine = (line: VOChatItem): VOUnionChat => ({
  m_logTime: line.data.chatTime,
  m_voChat: line,
})

/** Nobody is called to what they have done themselves. */
const notice = (m_logTime: number, text: string, doer?: Int64): VOUnionChat => ({
  m_logTime,
  m_voChat: VOChatItem.notice(ChatType.notice, text, doer),
})

export function entryOfLog({ logTime, logType, roleID, nickName, params }: PTCL_T_Sociaty_Log): VOUnionChat {
  // A job entry carries job numbers, which have to become names before they go into the text.
  const values = logType === LogType.job ? params.map(jobName) : params
  // A level entry belongs to the guild as a whole, so its text names no player.
  const all = logType === LogType.level ? values : [nickName, ...values]
  // Beyond the day's limit a donation brings the guild no experience.
  const isPlain = logType === LogType.donated && !Number(params[0])
  const text = isPlain ? word('union_chat_donated', nickName) : word(`union_chat_log_${logType}`, ...all)
  return notice(logTime, text, logType === LogType.donated ? roleID : undefined)
}

export function entryOfFight({
  logTime,
  fightType,
  isWin,
  round,
  roles,
}: PTCL_T_Sociaty_FightLog): VOUnionChat {
  const [one, other] = roles.map(({ nickName }) => nickName)
  // Undefined when the player took no part in the fight.
  const own = roles.find(({ roleID }) => MeControl.getInstance().isMe(roleID))?.roleID
  if (fightType !== FightType.roomDuel)
    return notice(logTime, word('union_chat_fight_log_round', one, other, round), own)
  // The winner comes first. `isWin` speaks of the first role: if A meets B and it is false, the
  // text gets B, then A.
  return notice(logTime, word('union_chat_fight_log_win', ...(isWin ? [one, other] : [other, one])), own)
}
