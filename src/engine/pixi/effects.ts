import {
  type Container,
  type Effect,
  ExtensionType,
  type InstructionSet,
  Matrix,
  type Renderer,
  type WebGLRenderer,
} from 'pixi.js'
import { grayed } from './PictureNode'

/** Marks a node as greyed. Its pipe works only while batches are made: see `PicturePipe`. */
export const grayEffect: Effect = { pipe: 'gray', priority: 0, destroy: () => {} }

export class GrayPipe {
  static readonly extension = { type: ExtensionType.WebGLPipes, name: 'gray' }

  push(): void {
    grayed.depth++
  }

  pop(): void {
    grayed.depth--
  }

  destroy(): void {}
}

/** Cuts a node off at a box that begins at its origin. */
export class ClipEffect implements Effect {
  readonly pipe = 'clip'
  readonly priority = 1
  readonly begin = new ClipInstruction(this, true)
  readonly end = new ClipInstruction(this, false)
  /** Where the box lies at this drawing, in pixels of the target: left, bottom, right, top. */
  readonly box: Box = [0, 0, 0, 0]

  constructor(
    readonly node: Container,
    public width: number,
    public height: number,
  ) {}

  destroy(): void {}
}

class ClipInstruction {
  readonly renderPipeId = 'clip'
  readonly canBundle = false

  constructor(
    readonly clip: ClipEffect,
    readonly begins: boolean,
  ) {}
}

type Box = [left: number, bottom: number, right: number, top: number]

const toTarget = new Matrix()

/** Draws within boxes by the device's scissors, which cost next to nothing. Inner boxes never reach beyond outer ones. */
export class ClipPipe {
  static readonly extension = { type: ExtensionType.WebGLPipes, name: 'clip' }

  private boxes: Box[] = []
  private readonly renderer: WebGLRenderer

  constructor(renderer: Renderer) {
    this.renderer = renderer as WebGLRenderer
  }

  push(effect: ClipEffect, _node: Container, instructions: InstructionSet): void {
    this.renderer.renderPipes.batch.break(instructions)
    instructions.add(effect.begin)
  }

  pop(effect: ClipEffect, _node: Container, instructions: InstructionSet): void {
    this.renderer.renderPipes.batch.break(instructions)
    instructions.add(effect.end)
  }

  execute({ clip, begins }: ClipInstruction): void {
    if (begins) {
      this.placeBox(clip, this.boxes.at(-1))
      this.boxes.push(clip.box)
    } else this.boxes.pop()
    this.apply()
  }

  /** Draws something that goes elsewhere than into the present boxes. */
  suspend(draw: () => void): void {
    const { boxes } = this
    this.boxes = []
    this.apply()
    draw()
    this.boxes = boxes
    this.apply()
  }

  destroy(): void {}

  private apply(): void {
    const { gl } = this.renderer
    const box = this.boxes.at(-1)
    if (!box) {
      gl.disable(gl.SCISSOR_TEST)
      return
    }
    gl.enable(gl.SCISSOR_TEST)
    gl.scissor(box[0], box[1], Math.max(0, box[2] - box[0]), Math.max(0, box[3] - box[1]))
  }

  /** Turned nodes are cut off at the upright box around theirs. */
  private placeBox({ node, width, height, box }: ClipEffect, outer: Box | undefined): void {
    const { uProjectionMatrix, uWorldTransformMatrix } = this.renderer.globalUniforms.uniformGroup.uniforms
    const { viewport } = this.renderer.renderTarget
    const { a, b, c, d, tx, ty } = toTarget
      .copyFrom(uProjectionMatrix as Matrix)
      .append(uWorldTransformMatrix as Matrix)
      .append(node.groupTransform)
    // The target's space runs from -1 to 1; its left lower corner is the viewport's.
    const halfWidth = viewport.width / 2
    const halfHeight = viewport.height / 2
    const x = viewport.x + (tx + 1) * halfWidth
    const y = viewport.y + (ty + 1) * halfHeight
    const xByWidth = a * width * halfWidth
    const xByHeight = c * height * halfWidth
    const yByWidth = b * width * halfHeight
    const yByHeight = d * height * halfHeight
    box[0] = Math.round(x + Math.min(0, xByWidth) + Math.min(0, xByHeight))
    box[1] = Math.round(y + Math.min(0, yByWidth) + Math.min(0, yByHeight))
    box[2] = Math.round(x + Math.max(0, xByWidth) + Math.max(0, xByHeight))
    box[3] = Math.round(y + Math.max(0, yByWidth) + Math.max(0, yByHeight))
    if (!outer) return
    box[0] = Math.max(box[0], outer[0])
    box[1] = Math.max(box[1], outer[1])
    box[2] = Math.min(box[2], outer[2])
    box[3] = Math.min(box[3], outer[3])
  }
}
