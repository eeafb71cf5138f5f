import { drawGear } from '../../content/gear/all'
import { allHeroes } from '../../content/heroes'
import { Robot } from '../../content/robots'
import { Awakening } from '../../content/roster/terms'
import type { BattleSetup, PlayerSetup } from '../../src/modules/battle/base/BattleSetup'
import { CAMPS } from '../../src/modules/battle/base/kinds'
import { PveMapControl } from '../../src/modules/battle/base/map/PveMapControl'
import { PlayerActions } from '../../src/modules/battle/base/record/PlayerActions'
import { PveSkillEffectControl } from '../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { PveTowerMixUtils } from '../../src/modules/battle/base/utils/PveTowerMixUtils'
import type { VOTower } from '../../src/modules/battle/base/vos/VOTower'
import { ladderBattle, withGear } from './setups'

const DECK_SIZE = 5
const LEVELS = [1, Awakening.first, Awakening.second]

/** Draws whole numbers below a bound. */
function diceOf(seed: number): (below: number) => number {
  let state = Math.imul(seed, 0x9e3779b1)
  return below => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0
    return Math.floor((state / 2 ** 32) * below)
  }
}

/** Two hard robots with decks from the whole roster, and any gear. Both have the same awakenings, and no other growth. */
export function randomDeckBattle(seed: number): BattleSetup {
  const draw = diceOf(seed)
  const left = [...allHeroes]
  const level = LEVELS[seed % LEVELS.length]
  const player = (roleID: string): PlayerSetup => ({
    roleID,
    score: 0,
    aiid: Robot.hard,
    heroes: Array.from({ length: DECK_SIZE }, () => {
      const [{ id, baseAttr }] = left.splice(draw(left.length), 1)
      return { heroID: id, level, attr: baseAttr }
    }),
  })
  const equipped = (one: PlayerSetup): PlayerSetup =>
    withGear(
      one,
      drawGear(
        one.heroes.map(hero => hero.heroID),
        list => list[draw(list.length)],
      ),
    )
  const [own, other] = [player('1'), player('2')]
  return ladderBattle(seed, [equipped(own), equipped(other)])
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
