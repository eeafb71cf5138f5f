import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { attribute } from './attributes'
import type { Fighter } from './fighters'
import { addFirst } from './history'
import { kept } from './kept'
import { type Match, seatOf } from './matches/Match'
import { cardOf } from './people'
import { type Role, worldOf } from './roles'
import { now } from './time'
import { int64Of } from './wire'

/** Of each kind. */
const MOST = 20

const loggedOf = (
  { id, nickName, level, sex, score, maxScore, headID, headUrl, headFrameID, heroes, gem, aiid }: Fighter,
  harm: number,
  role?: Role,
) => ({
  id,
  harm,
  gem: gem && { gemID: gem.gemID, gemLevel: gem.level, gemStar: gem.star },
  shown: {
    nickName,
    level,
    sex,
    score,
    maxScore,
    headID,
    headUrl,
    headFrameID,
    bRobot: aiid !== undefined,
    sociatyName: role && cardOf(role).sociatyName,
  },
  heroes: heroes.map(hero => ({ heroID: hero.id, heroLevel: hero.level, heroSkinGroupID: hero.skinGroup })),
})

export interface LoggedFight {
  readonly fightType: number
  readonly fightTime: number
  readonly isWin: boolean
  readonly round: number
  readonly roleIdentity: number
  readonly score: number
  readonly scoreChange: number
  readonly players: readonly ReturnType<typeof loggedOf>[]
}

/** The newest first. */
export const fightLog = kept('fightLog', () => ({
  versus: [] as LoggedFight[],
  cooperation: [] as LoggedFight[],
}))

/** After the role has been paid. `harms` are by seat. */
export function logFight(role: Role, match: Match, isWin: boolean, harms: readonly number[]): void {
  const { fightType, seats, wave: round } = match
  const mode = FIGHT_RULES[fightType]?.mode
  if (seats.length < 2 || (mode !== 'versus' && mode !== 'cooperation')) return
  const own = seatOf(match, role)
  const score = attribute(role, Attr.ROLE_ATTR_SCORE)
  const entry = {
    fightType,
    fightTime: now(),
    isWin,
    round,
    roleIdentity: seats.indexOf(own) + 1,
    score,
    scoreChange: score - own.fighter.score,
    players: seats.map(({ fighter }, at) =>
      loggedOf(fighter, harms[at], worldOf(role).find(int64Of(fighter.id))),
    ),
  }
  addFirst(fightLog(role)[mode], entry, MOST)
}
