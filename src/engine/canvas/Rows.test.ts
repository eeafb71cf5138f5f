import { expect, it } from 'vitest'
import { Rows, type Spot } from './Rows'

const SIZE = 512

interface Box extends Spot {
  width: number
  height: number
}

const meet = (one: Box, other: Box): boolean =>
  one.x < other.x + other.width &&
  other.x < one.x + one.width &&
  one.y < other.y + other.height &&
  other.y < one.y + one.height

it('no two boxes meet, whatever comes and goes, and at the end all room is free again', () => {
  const rows = new Rows(SIZE)
  const boxes: Box[] = []
  let seed = 7
  const random = (below: number): number => {
    seed = (seed * 48271) % 0x7fffffff
    return seed % below
  }
  let turnedAway = 0
  for (let turn = 0; turn < 3000; turn++) {
    if (boxes.length && random(5) < 2) {
      const [box] = boxes.splice(random(boxes.length), 1)
      rows.giveBack(box, box.width)
      continue
    }
    const size = { width: 1 + random(150), height: 1 + random(90) }
    const spot = rows.take(size.width, size.height)
    if (!spot) {
      turnedAway++
      continue
    }
    const box = { ...spot, ...size }
    expect(boxes.filter(other => meet(box, other))).toEqual([])
    expect(box.x + box.width <= SIZE && box.y + box.height <= SIZE).toBe(true)
    boxes.push(box)
  }
  expect(turnedAway).toBeGreaterThan(0)
  for (const box of boxes) rows.giveBack(box, box.width)
  expect(rows.take(SIZE, SIZE)).toEqual({ x: 0, y: 0 })
})
