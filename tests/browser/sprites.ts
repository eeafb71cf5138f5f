/** A page with every kind of sprite, for `sprites.page.test.ts` and for the eye. */

import { startScreen } from '@/engine/canvas/screen'
import { frameLoop } from '@/engine/FrameLoop'
import { ImageSprite } from '@/engine/ImageSprite'
import { InputSprite } from '@/engine/InputSprite'
import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { TextSprite } from '@/engine/TextSprite'
import { Texture } from '@/engine/Texture'
import { layoutText, type TextStyle } from '@/engine/text/layout'
import { canvasFont } from '@/engine/text/PaintedText'

/** A framed box with a dot, 60 points square, at two pixels a point. */
function makeTexture(): Texture {
  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = 140
  const context = canvas.getContext('2d')!
  context.scale(2, 2)
  context.fillStyle = '#182348'
  context.roundRect(0, 0, 60, 60, 16)
  context.fill()
  context.fillStyle = '#46b53a'
  context.beginPath()
  context.roundRect(4, 4, 52, 52, 12)
  context.fill()
  context.fillStyle = '#ffe07a'
  context.beginPath()
  context.arc(30, 30, 8, 0, 7)
  context.fill()
  return new Texture(canvas, 'box').cut({ x: 0, y: 0, width: 120, height: 120, scale: 2 })
}

function place<T extends Sprite>(sprite: T, x: number, y: number, parent: Sprite = stage): T {
  parent.addChild(sprite).pos(x, y)
  return sprite
}

function text(value: string, x: number, y: number, style: Partial<TextStyle>, rich = false): TextSprite {
  const sprite = place(new TextSprite(style, rich), x, y)
  sprite.text = value
  return sprite
}

function drawPictures(texture: Texture): void {
  place(new ImageSprite(texture), 20, 20)
  place(new ImageSprite(texture), 90, 20).size(120, 60)
  const sliced = place(new ImageSprite(texture), 220, 20)
  sliced.grid = '20,20,20,20'
  sliced.size(120, 60)
  const tiled = place(new ImageSprite(texture), 350, 20)
  tiled.tile = true
  tiled.size(150, 75)
  place(new ImageSprite(texture), 510, 20).color = '#ff8a7a'
  place(new ImageSprite(texture), 610, 50).pivot(30, 30).rotation = 45
}

/** An empty picture as near to a red one as on any atlas, drawn so small that it ends within a pixel. */
function drawNeighbour(): void {
  const canvas = document.createElement('canvas')
  canvas.width = 200
  canvas.height = 100
  const context = canvas.getContext('2d')!
  context.fillStyle = '#ff0000'
  context.fillRect(103, 0, 97, 100)
  const empty = new Texture(canvas, 'atlas').cut({ x: 0, y: 0, width: 100, height: 100, scale: 1 })
  place(new ImageSprite(empty), 600, 120).size(10.4, 10)
}

/** Black and white stripes, drawn so small that a pixel has one of each: it should be grey. */
function drawStripes(): void {
  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = 80
  const context = canvas.getContext('2d')!
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 80, 80)
  context.fillStyle = '#000000'
  for (let x = 1; x < 80; x += 4) context.fillRect(x, 0, 2, 80)
  place(new ImageSprite(new Texture(canvas, 'stripes')), 400, 200).size(20, 20)
}

function drawShapes(texture: Texture): void {
  const { graphics } = place(new Sprite(), 20, 110)
  graphics.rect(0, 0, 100, 60, { color: '#2f6fe4', opacity: 0.5, line: [3, '#182348'] }, 14)
  graphics.texture(texture, 70, 20, 30, 30)
  graphics.circle(160, 30, 28, { color: '#ec4b3f' })
  graphics.polygon(210, 0, [0, 60, 30, 0, 60, 60], { line: [3, '#FF0000'] })
  graphics.polygon(440, 80, [0, 0, 30, 40, 60, 0, 30, 60], { color: '#ec4b3f' })
  const gray = place(new Sprite(), 300, 110)
  gray.grayed = true
  gray.graphics.rect(0, 0, 60, 60, { color: '#ec4b3f' })
  place(new ImageSprite(texture), 70, 0, gray)
  place(new TextSprite({ color: '#ff0000', size: 30 }), 140, 10, gray).text = '灰 Gray'
}

/** Later children above earlier ones, but for the `zOrder` of the first. */
function drawOrder(texture: Texture): void {
  const pile = place(new Sprite(), 20, 190)
  const colors = ['#ff8a7a', '#8be36a', '#5aa2ff']
  const images = colors.map((color, at) => {
    const image = place(new ImageSprite(texture), at * 25, at * 10, pile)
    image.color = color
    return image
  })
  images[0].zOrder = 5
}

/** A pane that cuts off, in which a picture of its own lies that has to be drawn whole. */
function drawClips(texture: Texture): void {
  const pane = place(new Sprite(), 180, 190).size(150, 70)
  pane.clip = true
  place(new ImageSprite(texture), -20, -20, pane).size(300, 50)
  const holed = place(new Sprite(), 20, 35, pane)
  holed.cacheMode = 'bitmap'
  holed.graphics.rect(0, 0, 110, 60, { color: '#192346', opacity: 0.8 })
  const hole = place(new Sprite(), 0, 0, holed)
  hole.graphics.circle(40, 18, 15, { color: '#ffffff' })
  hole.blendMode = 'destination-out'
}

function drawTexts(): void {
  text('确定 Claim 68', 20, 290, { size: 30, color: '#ffffff', stroke: [5, '#20304f'] })
  text(
    '花费 [color=#c27a0c]100[/color] 钻石<br>刷新任务?',
    260,
    290,
    { size: 26, color: '#20304f', align: 'center' },
    true,
  )
  text('Plain text 普通', 460, 290, { size: 22, color: '#20304f', font: 'plain' })
  const boxes: [string, Partial<TextStyle>][] = [
    ['Everything that is long wraps at the width. 中文也会在这里换行。', { size: 22 }],
    ['A label that shrinks to fit', { size: 34, fit: 'shrink', align: 'center', valign: 'middle' }],
    ['右下', { size: 34, align: 'right', valign: 'bottom' }],
  ]
  boxes.forEach(([value, style], at) => {
    place(new Sprite(), 20 + at * 205, 370).graphics.rect(0, 0, 195, 110, { color: '#ffffff' })
    text(value, 20 + at * 205, 370, { color: '#20304f', fit: undefined, ...style }).size(195, 110)
  })
}

function drawInput(): void {
  const input = place(new InputSprite({ size: 24, color: '#20304f' }), 20, 500).size(300, 40)
  input.name = 'input'
  input.prompt = '请输入 Name'
}

/** How wide the layout takes a text to be, and how wide the browser draws it. */
function widths(value: string, font?: 'plain'): [laidOut: number, drawn: number] {
  const context = document.createElement('canvas').getContext('2d')!
  context.font = canvasFont(100, font ?? 'display')
  context.fontKerning = 'none'
  return [layoutText(value, { size: 100, color: '', font }).width, context.measureText(value).width]
}

await startScreen(document.querySelector('canvas')!)
const texture = makeTexture()
drawPictures(texture)
drawNeighbour()
drawStripes()
drawShapes(texture)
drawOrder(texture)
drawClips(texture)
drawTexts()
drawInput()
frameLoop.step()
frameLoop.start()
Object.assign(window, { stage, texture, text, widths, ready: true })
