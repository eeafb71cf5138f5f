/** 500 moving pictures, in a view of the kit and by the bare renderer; `tools/bench/sprites.ts` compares them. */
import { Container, Texture as Drawable, Sprite as Plain, WebGLRenderer } from 'pixi.js'
import { startScreen } from '@/engine/canvas/screen'
import { frameLoop } from '@/engine/FrameLoop'
import { stage } from '@/engine/Stage'
import { Texture } from '@/engine/Texture'
import { Component } from '@/uikit/Component'
import { ImageView } from '@/uikit/ImageView'

const COUNT = 500
const SIZE = 40

interface Movable {
  x: number
  y: number
  rotation: number
}

function move(sprites: readonly Movable[], frame: number): void {
  for (let at = 0; at < sprites.length; at++) {
    const sprite = sprites[at]
    sprite.x = 320 + Math.sin(at + frame / 50) * 300
    sprite.y = 568 + Math.cos(at * 1.7 + frame / 70) * 500
    sprite.rotation = frame + at
  }
}

function makePicture(): HTMLCanvasElement {
  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = SIZE
  const context = canvas.getContext('2d')!
  context.fillStyle = '#46b53a'
  context.fillRect(0, 0, SIZE, SIZE)
  return canvas
}

/**
 * Lets the graphics chip come to its end, as it does between two frames of a game: else both would only measure how long it
 * takes.
 */
function drain(): void {
  for (const canvas of document.querySelectorAll('canvas')) {
    const gl = canvas.getContext('webgl2')!
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4))
  }
}

/** Milliseconds of script that a frame takes. */
function measure(frames: number, frame: (number: number) => void): number {
  let sum = 0
  for (let at = 0; at < frames; at++) {
    drain()
    const start = performance.now()
    frame(at)
    sum += performance.now() - start
  }
  return sum / frames
}

async function bare(): Promise<(frame: number) => void> {
  const renderer = new WebGLRenderer()
  await renderer.init({ width: innerWidth, height: innerHeight, antialias: true, skipExtensionImports: true })
  document.body.append(renderer.canvas)
  const root = new Container()
  const texture = Drawable.from(makePicture())
  const sprites = Array.from({ length: COUNT }, () => root.addChild(new Plain(texture)))
  return frame => {
    move(sprites, frame)
    renderer.render(root)
  }
}

async function kit(): Promise<(frame: number) => void> {
  await startScreen(document.querySelector('canvas')!)
  const texture = new Texture(makePicture())
  const view = new Component()
  stage.addChild(view.displayObject)
  const pictures = Array.from({ length: COUNT }, () => {
    const picture = view.addChild(new ImageView())
    picture.displayObject.texture = texture
    return picture
  })
  return frame => {
    move(pictures, frame)
    frameLoop.step()
  }
}

const middle = (values: number[]): number => values.sort((a, b) => a - b)[values.length >> 1]

/** Milliseconds a frame of both, the middle of many rounds taken in turn. */
async function compare(): Promise<{ kit: number; bare: number }> {
  const frames = { kit: await kit(), bare: await bare() }
  const rounds = { kit: [] as number[], bare: [] as number[] }
  for (let round = 0; round < 15; round++)
    for (const name of ['bare', 'kit'] as const) rounds[name].push(measure(80, frames[name]))
  return { kit: middle(rounds.kit), bare: middle(rounds.bare) }
}

Object.assign(window, { compare })
