import { starsForBonus } from '@/modules/chapterui/chapterRules'
import { role as roleMessages } from '@/modules/protocol/role'
import { PveChapterTableData } from '@/staticdata/pve'
import { sumOf } from '@/utils/sumOf'
import { answering, INVALID } from '../answering'
import { bonusesOf, gatedCampaigns, starsOf, tellChapters } from '../chapters'
import type { Feature } from '../features'
import { paid } from '../prizes'
import { rowOf } from '../tables'

const messages = answering(roleMessages, {
  __cs__p_role_pvereceivebonus({ campaign, bElite, bonusID }, { role }) {
    const row = gatedCampaigns().find(({ id }) => id === campaign)
    const chapter = row && rowOf(PveChapterTableData, row.chapter)
    const prize = chapter && [chapter.bonus1, chapter.bonus2, chapter.bonus3][bonusID - 1]
    if (!row || !prize) return INVALID
    const counted = bElite ? gatedCampaigns().filter(each => each.chapter === row.chapter) : [row]
    const stars = sumOf(counted.flatMap(({ id }) => starsOf(role, id, bElite)))
    const isReached = stars >= starsForBonus(bonusID, bElite ? counted.length : row.lvInfo.length)
    const prizes = isReached ? [{ key: bonusID, prize }] : []
    return paid(role, { prizes, taken: bonusesOf(role, row, bElite) }, bonusID, () => tellChapters(role))
  },
})

export const feature: Feature = { messages, welcome: tellChapters }
