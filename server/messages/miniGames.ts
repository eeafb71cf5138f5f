import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { MiniGameLevelTableData, MiniGameTableData } from '@/staticdata/minigames'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { give } from '../bag'
import type { Feature } from '../features'
import { kept } from '../kept'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { mapOf } from '../wire'

// The games run on the client alone. The server pays each level once, in their order.

/** The highest level that is won, by game. */
const progress = kept('miniGames', (): Record<number, number> => ({}))

function recordOf(role: Role) {
  const levels = (count: number) =>
    mapOf(Array.from({ length: count }, (_, at) => [at + 1, { isReceive: true }]))
  const games = Object.entries(progress(role))
  return {
    miniGameDetailedData: mapOf(games.map(([id, won]) => [Number(id), { miniGameLevelData: levels(won) }])),
  }
}

const messages = answering(roleMessages, {
  __cs__p_role_recieveminigamereward({ gameID, gameLevel }, { role }) {
    const game = rowOf(MiniGameTableData, gameID)
    const level = rowsOf(MiniGameLevelTableData).find(
      row => row.gameID === gameID && row.gameLeve === gameLevel,
    )
    const best = attribute(role, Attr.ROLE_ATTR_MAX_SCORE)
    const isOpen = game?.isOpen && best > game.condMaxScore && level && best >= level.condMaxScore
    if (!isOpen || gameLevel !== (progress(role)[gameID] ?? 0) + 1) return { error: Refusal.closed }
    progress(role)[gameID] = gameLevel
    give(role, level.reward)
    tell(role, roleMessages.Role_SynMiniGameData, { miniGameData: recordOf(role) })
    return { error: 0, prize: level.reward }
  },
})

export const feature: Feature = { messages, roleData: role => ({ miniGameData: recordOf(role) }) }
