import { drawGear } from '../../content/gear/all'
import { allHeroes } from '../../content/heroes'
import { gainsAt } from '../../content/heroGrowth'
import { Robot } from '../../content/robots'
import { Awakening } from '../../content/roster/terms'
import type { BattleSetup, PlayerSetup } from '../../src/modules/battle/base/BattleSetup'
import { CAMPS } from '../../src/modules/battle/base/kinds'
import { PveMapControl } from '../../src/modules/battle/base/map/PveMapControl'
import { PlayerActions } from '../../src/modules/battle/base/record/PlayerActions'
import { TEAM_SIZE } from '../../src/modules/battle/base/rules'
import { PveSkillEffectControl } from '../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { PveTowerMixUtils } from '../../src/modules/battle/base/utils/PveTowerMixUtils'
import type { VOTower } from '../../src/modules/battle/base/vos/VOTower'
import { ladderBattle, withGear } from './setups'

const LEVELS = [1, Awakening.first, Awakening.second]

/** Draws whole numbers below a bound. */
function diceOf(seed: number): (below: number) => number {
  let state = Math.imul(seed, 0x9e3779b1)
  return below => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0
    return Math.floor((state / 2 ** 32) * below)
  }
}

/** What a hero of this level brings, as its owner's server would say it. */
export function grown(hero: (typeof allHeroes)[number], level: number) {
  const sums = new Map(hero.baseAttr.map(({ type, value }) => [type, value]))
  for (const { type, value } of gainsAt(hero, level)) sums.set(type, (sums.get(type) ?? 0) + value)
  return [...sums].map(([type, value]) => ({ type, value }))
}

export interface Wanted {
  /** The first one's robot, and the second one's. */
  readonly robots?: readonly [number, number]
  /** Heroes that the first one has in any case. */
  readonly deck?: readonly number[]
  readonly isBare?: boolean
}

/** All battles of a few seeds in a row differ in level. */
export const levelOf = (seed: number): number => LEVELS[seed % LEVELS.length]

/** Two robots with decks from the whole roster, grown to the same level, and any gear. */
export function randomDeckBattle(
  seed: number,
  { robots = [Robot.hard, Robot.hard], deck = [], isBare }: Wanted = {},
): BattleSetup {
  const draw = diceOf(seed)
  const left = allHeroes.filter(({ id }) => !deck.includes(id))
  const given = allHeroes.filter(({ id }) => deck.includes(id))
  const level = levelOf(seed)
  const player = (roleID: string, aiid: number, fixed: typeof allHeroes): PlayerSetup => {
    const drawn = Array.from({ length: TEAM_SIZE - fixed.length }, () => left.splice(draw(left.length), 1)[0])
    const heroes = [...fixed, ...drawn].map(hero => ({ heroID: hero.id, level, attr: grown(hero, level) }))
    const one = { roleID, score: 0, aiid, heroes }
    if (isBare) return one
    const ids = heroes.map(({ heroID }) => heroID)
    return withGear(
      one,
      drawGear(ids, list => list[draw(list.length)]),
    )
  }
  return ladderBattle(seed, [player('1', robots[0], given), player('2', robots[1], [])])
}

/** Once the opening is over. */
const FIRST_TAP = 50
const TICKS_BETWEEN_DRAGS = 150
const TICKS_BETWEEN_RECYCLINGS = 3000

/** A king eats small fry, to make room on a full board. */
const isWaste = (from: VOTower, to: VOTower): boolean =>
  PveSkillEffectControl.getInstance().isKingsMixEatTower(from, to) &&
  (to.mixData.level > 1 || PveMapControl.getInstance().getTowerPositionNoTower(from.campId).length > 0)

/** What people do and robots don't: the summon button is tapped once, and pieces are dropped on other heroes or recycled. */
export function playTricks(ticks: number, camps: readonly number[] = CAMPS): void {
  if (ticks === FIRST_TAP) for (const camp of camps) PlayerActions.getInstance().act({ type: 'summon', camp })
  if (ticks % TICKS_BETWEEN_DRAGS) return
  for (const camp of camps) {
    const towers = PveTowerControl.getInstance()
      .getTowerArrayByCamp(camp)
      .map(piece => piece.voRole)
    const spent =
      ticks % TICKS_BETWEEN_RECYCLINGS
        ? undefined
        : towers.find(one => one.canRecover && one.mixData.level === 1)
    const [drop] = towers.flatMap(from =>
      towers
        .filter(
          to =>
            to.heroID !== from.heroID && !isWaste(from, to) && PveTowerMixUtils.isCanMix(from, to).isCanMix,
        )
        .map(to => ({ from: from.m_voTowerPosition.index, to: to.m_voTowerPosition.index })),
    )
    if (spent)
      PlayerActions.getInstance().act({ type: 'recycle', camp, square: spent.m_voTowerPosition.index })
    else if (drop) PlayerActions.getInstance().act({ type: 'merge', camp, ...drop })
  }
}
