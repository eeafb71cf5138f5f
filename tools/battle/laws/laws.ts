import { CAMPS } from '../../../src/modules/battle/base/kinds'
import { PveMapControl } from '../../../src/modules/battle/base/map/PveMapControl'
import type { PlayerAction } from '../../../src/modules/battle/base/record/BattleRecord'
import { PveSkillEffectControl } from '../../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { PveTowerControl } from '../../../src/modules/battle/base/tower/PveTowerControl'
import { VOPveControl } from '../../../src/modules/battle/base/vos/VOPveControl'
import { differences } from '../differences'
import type { EnergyBook } from './EnergyBook'
import type { BattleLook } from './lookOfBattle'

/** A battle that was cut, taken up again, and once more. */
export interface Reload {
  readonly before: BattleLook
  readonly after: BattleLook
  readonly afterTwice: BattleLook
  /** By the same scene, but on a page that has played on. */
  readonly setBack: BattleLook
  /** Looks at some later moments, with no monster on the field: uncut, and restored. */
  readonly later: readonly [uncut: readonly BattleLook[], restored: readonly BattleLook[]]
}

export interface Move {
  readonly action: PlayerAction
  readonly piecesBefore: number
  readonly pieces: number
}

export interface End {
  readonly isDecided: boolean
  readonly look: BattleLook
}

/** What no combination of heroes, gear and habits may break. Each moment answers with what is wrong. */
interface Law {
  readonly says: string
  /** Between two clients nobody keeps a book: each is only told what the other's energy is. */
  readonly always?: (energy?: EnergyBook) => string[]
  readonly moved?: (move: Move) => string[]
  readonly reloaded?: (reload: Reload) => string[]
  /** After so many free moves, while the battle's time stood: the energy of each that paid. */
  readonly movedForFree?: (gains: readonly number[]) => string[]
  /** The hash of the battle, and of its record that was played again. */
  readonly repeated?: (hashes: readonly [string, string]) => string[]
  readonly ended?: (end: End) => string[]
}

/** By how many pieces a move may change its camp's board at once. One that is taken up by an effect may take none. */
const CHANGES: Partial<Record<PlayerAction['type'], readonly [least: number, most: number]>> = {
  summon: [0, 1],
  merge: [-1, 0],
  recycle: [-1, 0],
  // A weapon may call two.
  levelUp: [0, 2],
}
const UNCHANGED = [0, 0] as const

export const LAWS: Readonly<Record<string, Law>> = {
  ending: {
    says: 'Every battle ends, and whatever it counts is a number.',
    ended: ({ isDecided, look }) => [...(isDecided ? [] : ['it has no end']), ...noNumbers(look)],
  },
  repetition: {
    says: 'The same seed and the same taps give the same battle.',
    repeated: ([first, second]) => (first === second ? [] : [`${first} is ${second} the second time`]),
  },
  squares: {
    says: 'Every piece has a square to itself, and a square without one is free.',
    always: () => CAMPS.flatMap(wrongSquares),
  },
  levels: {
    says: 'Every piece has the level of its hero.',
    always: () => CAMPS.flatMap(wrongLevels),
  },
  pieces: {
    says: 'A move adds and takes no more pieces than its kind may.',
    moved: ({ action: { type }, piecesBefore, pieces }) => {
      const [least, most] = CHANGES[type] ?? UNCHANGED
      const change = pieces - piecesBefore
      return change < least || change > most ? [`${type} changes the number of pieces by ${change}`] : []
    },
  },
  energy: {
    says: 'Energy comes only from kills, waves and effects that say so.',
    always: book => book?.unexplained() ?? [],
  },
  freeMoves: {
    says: 'Moves that cost nothing cannot make energy grow without end.',
    movedForFree: gains => {
      const late = latePay(gains)
      return late.length ? [`after ${gains.length} moves they still pay ${late.join(' ')}`] : []
    },
  },
  reload: {
    says: 'A battle that is taken up again stands as it was left.',
    reloaded: ({ before, after }) => differences(before, after),
  },
  secondReload: {
    says: 'A second reload changes no more than the first.',
    reloaded: ({ after, afterTwice }) => differences(after, afterTwice),
  },
  setBack: {
    says: 'A page that has played on behind a cut line is set back as if it were loaded anew.',
    reloaded: ({ afterTwice, setBack }) => differences(afterTwice, setBack),
  },
  goingOn: {
    says: 'A battle that was taken up again goes on like one that was never cut.',
    // A swing that begins anew shifts a tower's rhythm, so only what differs at every moment counts.
    reloaded: ({ later: [uncut, restored] }) => {
      const found = uncut.map((look, at) => differences(withoutClocks(look), withoutClocks(restored[at])))
      const places = found.map(lines => lines.map(placeOf))
      return found[0].filter(line => places.every(lines => lines.includes(placeOf(line))))
    },
  },
}

/** What the last third of the moves has paid. */
export const latePay = (gains: readonly number[]): number[] =>
  gains.slice(-gains.length / 3).filter(gain => gain > 0)

/** The tenth of a second that a gauge waits for begins anew with a reload too. */
const CLOCKS = ['passed', 'cdValue', 'clocks', 'timeLeft']

const placeOf = (difference: string): string => difference.split(' ')[0]

const withoutClocks = (look: unknown): unknown =>
  look && typeof look === 'object'
    ? Object.fromEntries(
        Object.entries(look).flatMap(([name, value]) =>
          CLOCKS.includes(name) ? [] : [[name, withoutClocks(value)]],
        ),
      )
    : look

function wrongSquares(camp: number): string[] {
  const pieces = PveTowerControl.getInstance().getTowerArrayByCamp(camp)
  const isPending = PveSkillEffectControl.getInstance().isPending()
  return PveMapControl.getInstance()
    .getAllTowerPosition(camp)
    .flatMap(square => {
      const count = pieces.filter(({ voRole }) => voRole.m_voTowerPosition === square).length
      const isRight = count === Number(square.isHaveTower) && (isPending || !square.isAwaited)
      return isRight ? [] : [`${count} pieces on square ${square.index} of camp ${camp}`]
    })
}

function wrongLevels(camp: number): string[] {
  const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  return PveTowerControl.getInstance()
    .getTowerArrayByCamp(camp)
    .flatMap(({ voRole: { heroID, levelUpData, m_voTowerPosition } }) => {
      const level = player.getBattleHeroByID(heroID)?.level ?? levelUpData.level
      return levelUpData.level === level
        ? []
        : [`hero ${heroID} on square ${m_voTowerPosition.index} is ${levelUpData.level}, not ${level}`]
    })
}

const noNumbers = (value: unknown, path = ''): string[] => {
  if (typeof value === 'number') return Number.isNaN(value) ? [`${path} is no number`] : []
  if (!value || typeof value !== 'object') return []
  return Object.entries(value).flatMap(([key, one]) => noNumbers(one, `${path}.${key}`))
}
