import { expect, test } from 'vitest'
import { StructRoleDirection } from '@/staticdata/cells'
import { DirectionUtils } from './DirectionUtils'
import { DistanceUtils } from './DistanceUtils'
import { PointCheat } from './PointCheat'
import { PolygonUtils } from './PolygonUtils'

const radians = (degrees: number) => (degrees / 180) * Math.PI
/** Left is 1, right 2, up 3, down 4; the upper sectors are 11 to 16, the lower ones 21 to 26. */
const facings = (mode: number) =>
  StructRoleDirection.create(`${mode},1,2,3,4,11,12,13,14,15,16,21,22,23,24,25,26`)

test.each([
  // degrees, of two facings, of four, of sixteen, the attack's point
  [-180, 1, 1, 1, 1],
  [-168.75, 1, 1, 16, 2],
  [-135, 1, 3, 15, 3],
  [-112, 1, 3, 14, 4],
  [-90, 2, 3, 3, 5],
  [-67, 2, 3, 13, 4],
  [-45, 2, 2, 12, 3],
  [-12, 2, 2, 11, 2],
  [-11.25, 2, 2, 2, 1],
  [11.25, 2, 2, 21, 6],
  [45, 2, 4, 22, 7],
  [67, 2, 4, 23, 8],
  [90, 1, 4, 4, 9],
  [112, 1, 4, 24, 8],
  [135, 1, 1, 25, 7],
  [168, 1, 1, 26, 6],
  [168.76, 1, 1, 1, 1],
  [180, 1, 1, 1, 1],
])('a figure that looks to %d degrees', (degrees, two, four, sixteen, point) => {
  const angle = radians(degrees)
  const shown = [2, 1, 4, 3].map(mode => DirectionUtils.getRoleDirectionAnimationId(facings(mode), angle))
  expect(shown).toEqual([two, four, sixteen, 0])
  expect(DirectionUtils.getRoleBonePointByAngle(angle)).toBe(`point_pve_attack_fly_0${point}`)
  expect(DirectionUtils.getNpcDistanceMonster(angle, 100, 10)).toBe(two === 2 ? 90 : 110)
})

test('a hero with four corners to look to', () => {
  const ids = { right_down: 1, left_down: 2, right_up: 3, left_up: 4 }
  const shown = [0, 90, -90, -91, 180].map(to =>
    DirectionUtils.getTowerDirectionAnimationId(ids, radians(to)),
  )
  expect(shown).toEqual([1, 2, 3, 4, 4])
})

test('a range includes its edge, and a point keeps both its pairs', () => {
  const [a, b] = [new PointCheat(1, 1), new PointCheat()]
  b.x = 4
  b.y = 5
  expect([PointCheat.distance(a, b), PointCheat.distanceOrg(a, b)]).toEqual([5, 5])
  for (const [range, isIn] of [
    [5, true],
    [-5, true],
    [4.99, false],
  ] as const) {
    expect(DistanceUtils.checkIsRangeByXY(1, 1, 4, 5, range)).toBe(isIn)
    expect(DistanceUtils.checkIsRangeByVORole_VORole(a, b, range)).toBe(isIn)
    expect(DistanceUtils.checkIsRangeByVORole_XY(a, 4, 5, range)).toBe(isIn)
  }
})

test('a strip runs from its start in its direction, and holds its edges', () => {
  const down = PolygonUtils.getPointsFromPostionAndDegrees(10, 10, 90, 4, 20)
  expect(down.map(({ x, y }) => [Math.round(x), Math.round(y)])).toEqual([
    [8, 30],
    [12, 30],
    [12, 10],
    [8, 10],
  ])

  const strip = PolygonUtils.getPointsFromDirection(10, 10, 0, 7, 4, 20)
  const places = [
    [10, 20],
    [12, 30],
    [8, 15],
    [12.1, 20],
    [10, 9.9],
    [10, 30.1],
  ]
  for (const corners of [strip, strip.toReversed()])
    expect(places.map(([x, y]) => PolygonUtils.InsidePolygon4(corners, 4, x, y))).toEqual([
      true,
      true,
      true,
      false,
      false,
      false,
    ])
})
