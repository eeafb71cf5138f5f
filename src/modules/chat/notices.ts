import { word } from '@/globals/word'
import { WorldChatHintControl } from '@/modules/hint/worldchat/WorldChatHintControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import type { PTCL_S_Chat_Notice } from '@/modules/protocol/chat'
import { WorldNoticeTableData } from '@/staticdata/player'
import { ChatType } from './chatKinds'
import { VOChatControl } from './vos/VOChatControl'
import { VOChatItem } from './vos/VOChatItem'

/** By the type of a notice: the function that it is news of. */
const FUNCTIONS: Readonly<Record<number, number>> = {
  1: FunctionId.goldLeague,
  2: FunctionId.kingLeague,
}

/** News of the world, which also run across the panel; or a line of the system, named by its word. */
export function receiveNotice(notice: PTCL_S_Chat_Notice): void {
  const value = notice.param.params[0]?.str ?? ''
  if (notice.noticeID > 0) showWorldChatHint(notice, value)
  else addLine(ChatType.notice, word(notice.noticeMsg, value))
}

function showWorldChatHint({ noticeID, info }: PTCL_S_Chat_Notice, value: string): void {
  const row = WorldNoticeTableData.getData(noticeID)
  if (!row) return
  if (row.allshow && !NewOpenFunctionControl.getInstance().checkOpen(FUNCTIONS[row.type] ?? 0)) return
  const text = word(row.content, value)
  const sender = { ...info, headUrl: info.headurl, nickName: info.sendName }
  WorldChatHintControl.getInstance().hint(noticeID, text, sender, { x: 0, y: 20 })
  addLine(ChatType.marquee, text)
}

const addLine = (type: number, text: string): void =>
  VOChatControl.getInstance().addPublic(VOChatItem.notice(type, text))
