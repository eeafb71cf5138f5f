import { expect, test } from 'vitest'
import { valueAt } from '../../src/engine/skeletonPose'
import { timelinesOf } from '../../tools/skeletons/timelines'
import { boxOf } from '../art/fitted'
import { bones } from '../tables/skeletons'
import { theme } from '../theme'
import { skeletons } from './all'
import { heroes } from './heroes'
import { piece } from './piece'
import { atRest } from './standing'

test('every animation that the tables name is there', () => {
  const animations = Object.entries(skeletons).flatMap(([name, source]) => [
    `bone/${name}.json`,
    ...Object.keys(source().animations).map(animation => `bone/${name}.json#${animation}`),
  ])
  const missing = bones.rows.filter(({ skUrl }) => !animations.includes(String(skUrl).replace('/left', '')))
  expect(missing).toEqual([])
})

test('nobody on a board stands before a neighbour, whatever is in their hands', () => {
  const reaches = Object.entries(heroes).map(([name, look]) => {
    const { parts, size = 1 } = piece(look)
    const { x, width } = boxOf(atRest(parts, name))
    return [name, Math.round(size * Math.max(-x, x + width))]
  })
  expect(reaches.filter(([, reach]) => Number(reach) > 0.75 * theme.cell.size)).toEqual([])
})

test('no two heroes attack alike', () => {
  const gestures = Object.values(heroes).map(({ gesture = [] }) => gesture.toSorted().join())
  expect(gestures.filter((one, at) => gestures.indexOf(one) !== at)).toEqual([])
})

test('a hero who turns round is never seen from the edge, as a mere stroke', () => {
  const strokes = Object.entries(heroes).flatMap(([name, look]) => {
    const { parts, animations } = piece(look)
    const isStroke = (animation: string): boolean => {
      const { length, bones } = timelinesOf(animations[animation], parts)
      const moments = Array.from({ length: length / 10 }, (_, at) => 10 * at)
      return moments.some(moment => Math.abs(valueAt(bones?.figure?.scaleX, moment, 1)) < 0.5)
    }
    return ['tower_attack', 'tower_skill', 'tower_hit']
      .filter(isStroke)
      .map(animation => `${name} ${animation}`)
  })
  expect(strokes).toEqual([])
})
