import { expect, test } from 'vitest'
import { TestTime } from './node/TestTime'
import { Skeleton } from './Skeleton'
import { SkeletonFilm } from './SkeletonFilm'
import { SkeletonPlayer } from './SkeletonPlayer'
import type { SkeletonFile } from './skeletonFormat'

/** An arm at (10, 0), turned a quarter, with a hand 20 points further on. */
const file: SkeletonFile = {
  scale: 2,
  bones: [
    { name: 'arm', x: 10, y: 0, turn: 90 },
    { name: 'hand', parent: 0, x: 20, y: 0 },
  ],
  slots: [{ name: 'hand', bone: 1, box: [0, 0, 8, 4], x: 0, y: -1 }],
  points: { tip: { bone: 1, x: 5, y: 0 } },
  animations: {
    wave: {
      length: 1000,
      again: 400,
      bones: {
        arm: {
          turn: [
            [0, 0],
            [1000, -90, 'linear'],
          ],
          x: [
            [0, 0],
            [1000, 10, 'linear'],
          ],
        },
      },
      alphas: {
        hand: [
          [0, 0],
          [500, 1.4],
          [1000, 1.4],
        ],
      },
      labels: [
        { at: 0, name: 'begin' },
        { at: 500, name: 'hit' },
      ],
    },
    grow: { length: 0, bones: { arm: { scaleX: [[0, 2]] } } },
  },
}

const time = new TestTime()

function play(animation: string, loops?: boolean) {
  const player = new SkeletonPlayer()
  player.templet = new Skeleton().take(file)
  const heard: string[] = []
  player.on('label', heard, ({ name }) => heard.push(name))
  player.play(animation, loops)
  return { player, heard }
}

test.each([
  ['wave', 0, false, [10, 25]],
  ['wave', 1000, false, [45, 0]],
  ['wave', 1000, true, [-45, 0]],
  ['grow', 0, false, [10, 50]],
])('points go with their bones: %s at %i ms, mirrored %s', (animation, ms, mirrored, [x, y]) => {
  const { player } = play(animation, false)
  player.mirrored = mirrored
  time.pass(ms)
  const point = player.point('tip')
  expect([point.x, point.y]).toEqual([expect.closeTo(x), expect.closeTo(y)])
})

test('pictures are seen where the bones carry them, and never more than wholly', () => {
  const film = new SkeletonFilm(file, file.animations.wave)
  const corners = new Float32Array(8)
  const alphas = new Float32Array(1)
  film.show(1000, false, corners, alphas)
  expect([...corners].map(Math.round)).toEqual([40, -1, 44, -1, 44, 1, 40, 1])
  expect([...alphas]).toEqual([1])
  film.show(0, true, corners, alphas)
  expect([...corners].map(Math.round)).toEqual([-11, 20, -11, 24, -9, 24, -9, 20])
  expect([...alphas]).toEqual([0])
})

test('what turns round changes sides at once, and never shrinks to a stroke', () => {
  const scaleX = [
    [0, 1],
    [490, 0.6],
    [490, -0.6],
    [1000, -1],
  ] as const
  const film = new SkeletonFilm(file, { length: 1000, bones: { hand: { scaleX } } })
  const corners = new Float32Array(8)
  const widths = Array.from({ length: 200 }, (_, at) => {
    film.show(5 * at, false, corners, new Float32Array(1))
    return corners[3] - corners[1]
  })
  expect([widths[0], widths[199]].map(Math.round)).toEqual([4, -4])
  expect(Math.min(...widths.map(Math.abs))).toBeGreaterThan(2)
})

test.each([
  ['once', false, ['begin', 'hit', 'stopped'], 1000],
  ['endless, its entrance only once', true, ['begin', 'hit', 'hit', 'hit', 'hit'], 700],
  ['as somebody waits for its end', undefined, ['begin', 'hit', 'stopped'], 1000],
])('an animation that plays %s', (_, loops, events, place) => {
  const { player, heard } = play('wave', loops)
  if (loops !== true) player.on('stopped', heard, () => heard.push('stopped'))
  time.pass(2500)
  expect(heard).toEqual(events)
  player.pause()
  time.pass(100)
  const { x } = player.point('tip')
  player.play('wave', false)
  player.advance(place)
  expect(player.point('tip').x).toBeCloseTo(x)
  player.destroy()
})

test('while nobody waits for its end it plays on; a long hidden page counts as one round more', () => {
  const { player, heard } = play('wave')
  time.pass(60_000, 60_000)
  expect(heard).toEqual(['begin', 'hit', 'hit'])
  player.destroy()
})

test('who begins another animation at a label hears no more of the old one', () => {
  const { player, heard } = play('wave', false)
  player.on('stopped', heard, () => heard.push('stopped'))
  player.once('label', player, () => player.play('grow', true))
  player.advance(5000)
  expect(heard).toEqual(['begin'])
  player.destroy()
})

test('a player can do without a skeleton, and with names that its skeleton lacks', () => {
  const player = new SkeletonPlayer()
  player.play('wave')
  expect(player.point('tip')).toMatchObject({ x: 0, y: 0 })
  player.templet = new Skeleton().take(file)
  player.play('dance', false)
  player.advance(1000)
  expect(player.point('tip').x).toBeCloseTo(45)
  expect(player.point('nose')).toMatchObject({ x: 0, y: 0 })
})
