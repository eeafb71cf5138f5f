import { expect, test } from 'vitest'
import { bones } from '../tables/skeletons'
import { skeletons } from './all'

test('every animation that the tables name is there', () => {
  const animations = Object.entries(skeletons).flatMap(([name, source]) => [
    `bone/${name}.json`,
    ...Object.keys(source().animations).map(animation => `bone/${name}.json#${animation}`),
  ])
  const missing = bones.rows.filter(({ skUrl }) => !animations.includes(String(skUrl).replace('/left', '')))
  expect(missing).toEqual([])
})
