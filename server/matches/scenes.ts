import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { NetMod } from '@/modules/battle/base/kinds'
import {
  PTCL_T_Fight_Report_Role as Deeds,
  PTCL_T_Fight_Report_RoleMonster as Kills,
  PTCL_T_SceneInfo,
} from '@/modules/protocol/fight'
import { sumOf } from '@/utils/sumOf'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'
import type { World } from '../world'
import { type Match, nameOf } from './Match'
import { killsOf, MONSTER_TYPES } from './possible'

/** An honest scene has up to 8000. Beyond that, a crowd could make the data file too long to be read again. */
const MOST_BYTES = 24_000
/** Of each list in it, such as the monsters on the field. Honest ones have up to 44. */
const MOST_ROWS = 100
/** Of one piece, monster or square: honest ones have 8 and 15. */
const MOST_ROWS_OF: Readonly<Record<string, number>> = { skillVector: 16, buffVector: 30 }

/**
 * Cuts lists that are too long: the page that takes such a scene up would compute or draw for seconds between two frames. A
 * scene is not refused for them: what a player has on their board stands in the other client's scenes, too.
 */
export function cutLists(part: object, most = MOST_ROWS): void {
  if (Array.isArray(part) && part.length > most) part.length = most
  for (const [name, inner] of Object.entries(part))
    if (inner && typeof inner === 'object') cutLists(inner, MOST_ROWS_OF[name])
}

/** Gives it as it is kept: read, it takes a hundred times as much. One that can't be honest is not, and the one before serves. */
export function keepScene({ scenes }: World, match: Match, scene: PTCL_T_SceneInfo): string | undefined {
  const bytes = PTCL_T_SceneInfo.encode(scene)
  if (bytes.length > MOST_BYTES) return undefined
  const text = Buffer.from(bytes).toString('base64')
  scenes[nameOf(match)] = text
  match.hasScene = true
  match.seen = now()
  return text
}

export const readScene = (text: string): PTCL_T_SceneInfo =>
  PTCL_T_SceneInfo.decode(Buffer.from(text, 'base64'))

/** Honest clients are behind the server by up to four kills of a kind. */
const MOST_MISSED = 30

/**
 * The server counts the kills of a race, and partners who come back go on with those of the scene: a stranger's would take all
 * of them away.
 */
export function correctKills({ reportData }: PTCL_T_SceneInfo, match: Match): void {
  if (!match.fight || !FIGHT_RULES[match.fightType]?.isRace) return
  const deeds = match.seats.map(({ fighter }) => {
    const roleID = int64Of(fighter.id)
    const told = reportData.fightRoleInfo.getObj(roleID) ?? Object.assign(new Deeds(), { roleID })
    const kills = MONSTER_TYPES.map(type => {
      const counted = killsOf(match, type)
      const least = Math.max(0, counted - MOST_MISSED)
      const deathNum = Math.min(Math.max(told.typeMonster.getObj(type)?.deathNum ?? 0, least), counted)
      return [type, Object.assign(new Kills(), { deathNum })] as const
    })
    told.typeMonster = mapOf(kills.filter(([, { deathNum }]) => deathNum))
    return [roleID, told] as const
  })
  reportData.fightRoleInfo = mapOf(deeds)
}

/** What stands on a player's board. Two pieces that merge are worth as much as the one that comes of it. */
function boardWorth({ towerInfo }: PTCL_T_SceneInfo, at: number): number {
  const own = towerInfo.filter(({ roleIdentity }) => roleIdentity === at + 1)
  return sumOf(own, ({ mixLevel }) => 2 ** mixLevel)
}

/** No robot and no rival's skill costs a player half of their board, but a stranger would give it back empty. */
export const isBoardLost = (scene: PTCL_T_SceneInfo, before: PTCL_T_SceneInfo, at: number): boolean =>
  2 * boardWorth(scene, at) < boardWorth(before, at)

/** Each summons makes the next one dearer. */
const summonsIn = ({ playerInfo }: PTCL_T_SceneInfo, at: number): number =>
  playerInfo.find(({ roleIdentity }) => roleIdentity === at + 1)?.buildNum ?? 0

/** Since the scene before, the player has been away for so many seconds. Robots summon a piece in three. */
export const isPriceRaised = (
  scene: PTCL_T_SceneInfo,
  before: PTCL_T_SceneInfo,
  at: number,
  seconds: number,
): boolean => summonsIn(scene, at) > summonsIn(before, at) + 15 + seconds

/** With what one player has in an earlier one. All else goes on: whoever was away for minutes is not minutes behind. */
export function withSideOf(before: PTCL_T_SceneInfo, at: number, scene: PTCL_T_SceneInfo): PTCL_T_SceneInfo {
  const isOwn = ({ roleIdentity }: { roleIdentity: number }): boolean => roleIdentity === at + 1
  return Object.assign(new PTCL_T_SceneInfo(), scene, {
    towerInfo: [...scene.towerInfo.filter(each => !isOwn(each)), ...before.towerInfo.filter(isOwn)],
    playerInfo: [...scene.playerInfo.filter(each => !isOwn(each)), ...before.playerInfo.filter(isOwn)],
  })
}

/** An empty one if none has come yet: the battle then begins anew. */
export function keptScene({ scenes }: World, match: Match): PTCL_T_SceneInfo {
  const text = match.hasScene && scenes[nameOf(match)]
  return text ? readScene(text) : new PTCL_T_SceneInfo()
}

/**
 * No client has got beyond its loading screen: the first scene comes as soon as one does. Who fights online alone sends
 * none.
 */
export const isUnseen = ({ netMod, seats, hasScene, rounds }: Match): boolean =>
  (netMod === NetMod.robot || seats.length > 1) && !hasScene && !rounds?.fought.length
