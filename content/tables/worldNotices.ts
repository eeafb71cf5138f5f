import { WorldNoticeTableData } from '../../src/staticdata/player'
import { rows } from '../rows'
import { WorldNotice } from '../worldNotices'

/** News of a league are for those who may play in it. */
export const worldNotices = rows(WorldNoticeTableData, [
  { id: WorldNotice.goldStreak, type: 1, content: 'chat_notice_gold_streak', allshow: true },
  { id: WorldNotice.kingStreak, type: 2, content: 'chat_notice_king_streak', allshow: true, duration: 8 },
])
