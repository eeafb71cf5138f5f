import type { HeroCardGroupID } from '@/staticdata/cells'
import type { MiniGameEliminateLevelData } from '@/staticdata/minigames'
import { RandomSeed } from '@/utils/RandomSeed'

export const COLUMNS = 5
const SHORTEST_RUN = 3

export const heroesOf = (line: Readonly<HeroCardGroupID>): number[] => [
  line.heroID_1,
  line.heroID_2,
  line.heroID_3,
  line.heroID_4,
  line.heroID_5,
]

/** Places count row by row, from the upper left. Rows come first, then columns. */
export function runsIn(pieces: readonly number[]): number[][] {
  const rows = pieces.length / COLUMNS
  const line = (length: number, first: number, step: number): number[] =>
    Array.from({ length }, (_, at) => first + at * step)
  const lines = [
    ...line(rows, 0, COLUMNS).map(first => line(COLUMNS, first, 1)),
    ...line(COLUMNS, 0, 1).map(first => line(rows, first, COLUMNS)),
  ]
  return lines.flatMap(places => {
    const runs: number[][] = []
    for (const place of places) {
      const last = runs.at(-1)
      if (last && pieces[last[0]] === pieces[place]) last.push(place)
      else runs.push([place])
    }
    return runs.filter(run => run.length >= SHORTEST_RUN)
  })
}

/** The rules of the eliminate game: any two pieces swap for a step, runs of three score, and the rest falls. */
export class Board {
  /** The hero on each place. */
  readonly pieces: number[]
  /** The heroes that have joined the player, and how often each has grown since. */
  readonly team = new Map<number, number>()
  readonly kinds: readonly number[]
  m_step: number
  m_RoleAttack = 0

  /** The same in every try, so that a level can be puzzled out. */
  private readonly refill: RandomSeed

  constructor(readonly level: MiniGameEliminateLevelData) {
    this.pieces = level.checkerboard_data.flatMap(heroesOf)
    this.kinds = heroesOf(level.own_card_group_heroId[0])
    this.m_step = level.step
    this.refill = new RandomSeed(level.level_id)
  }

  get isWon(): boolean {
    return this.m_RoleAttack > this.level.other_integral
  }

  /** It stays, whether or not it makes a run. */
  swap(one: number, other: number): void {
    const { pieces } = this
    ;[pieces[one], pieces[other]] = [pieces[other], pieces[one]]
    this.m_step--
  }

  /** Scores runs and takes them off. Gives, for each place, by how many rows its new piece has fallen. */
  eliminate(runs: readonly number[][]): number[] {
    const { base_integral, multiple1, multiple2, multiple3, role_Increment_max } = this.level
    for (const run of runs)
      this.m_RoleAttack += base_integral * ([multiple1, multiple2][run.length - SHORTEST_RUN] ?? multiple3)
    for (const hero of new Set(runs.map(([first]) => this.pieces[first])))
      this.team.set(hero, Math.min(role_Increment_max, (this.team.get(hero) ?? -1) + 1))
    return this.drop(new Set(runs.flat()))
  }

  private drop(gone: ReadonlySet<number>): number[] {
    const { pieces, kinds } = this
    const fallen = pieces.map(() => 0)
    for (let column = 0; column < COLUMNS; column++) {
      const bottom = pieces.length - COLUMNS + column
      for (let to = bottom, from = bottom; to >= 0; to -= COLUMNS, from -= COLUMNS) {
        while (gone.has(from)) from -= COLUMNS
        pieces[to] = from >= 0 ? pieces[from] : kinds[this.refill.randomMinMaxInt(0, kinds.length - 1)]
        fallen[to] = (to - from) / COLUMNS
      }
    }
    return fallen
  }
}
