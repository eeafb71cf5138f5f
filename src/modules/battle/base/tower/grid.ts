import type { ForEach } from '@/utils/ForEach'

// A board is three rows of five squares, numbered from 1 in both camps alike, wherever the map puts them.

const COLUMNS = 5
const ROWS = 3
export const SQUARES = COLUMNS * ROWS

export const AuraType = { cross: 1, ring: 2, rowAndColumn: 3 } as const

type Step = readonly [rows: number, columns: number]

// biome-ignore format: one line for each shape
const CROSS: readonly Step[] = [[-1, 0], [1, 0], [0, -1], [0, 1]]
// biome-ignore format: one line for each shape
const CORNERS: readonly Step[] = [[-1, -1], [-1, 1], [1, -1], [1, 1]]

const rowOf = (square: number): number => Math.floor((square - 1) / COLUMNS)
const columnOf = (square: number): number => (square - 1) % COLUMNS
const ALL = Array.from({ length: SQUARES }, (_, i) => i + 1)

function stepsFrom(square: number, steps: readonly Step[]): number[] {
  return steps.flatMap(([down, right]) => {
    const row = rowOf(square) + down
    const column = columnOf(square) + right
    return row >= 0 && row < ROWS && column >= 0 && column < COLUMNS ? [row * COLUMNS + column + 1] : []
  })
}

/** For each square what it reaches, itself included. Seeded draws from these lists rely on their order. */
const REACH: ForEach<typeof AuraType, readonly (readonly number[])[] | undefined> = {
  [AuraType.cross]: ALL.map(square => [square, ...stepsFrom(square, CROSS)]),
  [AuraType.ring]: ALL.map(square => [square, ...stepsFrom(square, [...CROSS, ...CORNERS])]),
  [AuraType.rowAndColumn]: ALL.map(square => [
    ...ALL.filter(other => rowOf(other) === rowOf(square)),
    ...ALL.filter(other => columnOf(other) === columnOf(square) && other !== square),
  ]),
}

/** The squares in an aura's shape around one, and that one. None for a shape that doesn't exist. */
export const squaresAround = (auraType: number, square: number): readonly number[] =>
  REACH[auraType]?.[square - 1] ?? []
