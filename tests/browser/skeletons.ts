/** Skeletons as the renderer draws them, for `skeletons.page.test.ts`, and a crowd of them for the bench. */

import { startScreen } from '@/engine/canvas/screen'
import { frameLoop } from '@/engine/FrameLoop'
import { Skeleton } from '@/engine/Skeleton'
import { SkeletonPlayer } from '@/engine/SkeletonPlayer'
import { stage } from '@/engine/Stage'
import type { BoneEntry, SkeletonFile, SlotEntry } from '@/engine/skeletonFormat'
import { Texture } from '@/engine/Texture'

/** Two squares of 20 points, at two pixels a point: red, then green. */
function makePage(): HTMLCanvasElement {
  const canvas = document.createElement('canvas')
  canvas.width = 80
  canvas.height = 40
  const context = canvas.getContext('2d')!
  for (const [at, color] of ['#ec4b3f', '#46b53a'].entries()) {
    context.fillStyle = color
    context.fillRect(at * 40, 0, 40, 40)
  }
  return canvas
}

const square = (name: string, bone: number, column: number): SlotEntry => ({
  name,
  bone,
  box: [column * 40, 0, 40, 40],
  x: -10,
  y: -10,
})

/** A red square that stays and a green one, 30 points to the right, that turns around it and fades. */
const pair: SkeletonFile = {
  scale: 2,
  bones: [
    { name: 'middle', x: 0, y: 0 },
    { name: 'arm', parent: 0, x: 30, y: 0 },
  ],
  slots: [square('red', 0, 0), square('green', 1, 1)],
  points: {},
  animations: {
    turn: {
      length: 1000,
      bones: {
        middle: {
          turn: [
            [0, 0],
            [1000, 90],
          ],
        },
      },
      alphas: {
        green: [
          [0, 1],
          [1000, 0.5],
        ],
      },
    },
  },
}

function show(x: number, y: number, ms: number): SkeletonPlayer {
  const player = stage.addChild(new SkeletonPlayer()).pos(x, y)
  player.templet = skeleton
  player.play('turn', false)
  player.advance(ms)
  player.pause()
  return player
}

await startScreen(document.querySelector('canvas')!)
const texture = new Texture(makePage(), 'page')
const skeleton = new Skeleton().take(pair, texture)
show(50, 50, 0)
show(150, 50, 999)
show(250, 50, 0).mirrored = true
show(350, 50, 0).grayed = true
frameLoop.step()

/** Twelve pictures on as many joints, like a hero; two of them fade at times. */
const hero: SkeletonFile = {
  scale: 2,
  bones: Array.from(
    { length: 12 },
    (_, i): BoneEntry => ({ name: `b${i}`, parent: i ? i >> 1 : undefined, x: 4, y: 3 }),
  ),
  slots: Array.from({ length: 12 }, (_, i) => square(`s${i}`, i, i % 2)),
  points: {},
  animations: {
    play: {
      length: 1000,
      bones: Object.fromEntries(
        Array.from({ length: 12 }, (_, i) => [
          `b${i}`,
          {
            turn: [
              [0, 0],
              [500, 20],
              [1000, 0],
            ],
          },
        ]),
      ),
      alphas: {
        s1: [
          [0, 0],
          [1000, 1],
        ],
        s6: [
          [0, 0],
          [1000, 1],
        ],
      },
    },
  },
}

const FRAME_MS = 16

/** Milliseconds of script that a frame takes with so many figures on the stage. */
function crowd(count: number): number {
  stage.removeChildren()
  const templet = new Skeleton().take(hero, texture)
  for (let i = 0; i < count; i++) {
    const player = stage.addChild(new SkeletonPlayer()).pos((i * 37) % 640, (i * 91) % 1136)
    player.templet = templet
    player.play('play', true)
  }
  frameLoop.step()
  // Real frames would follow each other so fast here that nothing had moved on.
  let now = frameLoop.now
  const rounds = Array.from({ length: 20 }, () => {
    const start = performance.now()
    for (let frame = 0; frame < 30; frame++) {
      now += FRAME_MS
      frameLoop.step(now)
    }
    return (performance.now() - start) / 30
  })
  return Math.min(...rounds)
}

Object.assign(window, { crowd })
