import type { StepProperty } from './format'
import type { UIObject } from './UIObject'

interface Property {
  /** The values that the object has now. */
  read: (target: UIObject) => [number, number]
  write: (target: UIObject, first: number, second: number) => void
}

const one = (value: number): [number, number] => [value, value]

/** How each property that a transition can move is read from an object and written to it. */
export const transitionProperties: Record<StepProperty, Property> = {
  move: {
    read: target => [target.shiftX, target.shiftY],
    write: (target, x, y) => target.shift(x, y),
  },
  xy: {
    read: target => [target.x, target.y],
    write: (target, x, y) => target.setXY(x, y),
  },
  scale: {
    read: target => [target.scaleX, target.scaleY],
    write: (target, x, y) => target.scale(x, y),
  },
  alpha: {
    read: target => one(target.alpha),
    write: (target, alpha) => {
      target.alpha = alpha
    },
  },
  rotation: {
    read: target => one(target.rotation),
    write: (target, degrees) => {
      target.rotation = degrees
    },
  },
  visible: {
    read: target => one(target.visible ? 1 : 0),
    write: (target, shown) => {
      target.visible = shown >= 0.5
    },
  },
  // Each axis gets its own rhythm, so that the object trembles around its place.
  shake: {
    read: () => one(0),
    write: (target, strength, time) =>
      target.shake(strength * Math.sin(time * 0.11), strength * Math.cos(time * 0.083)),
  },
}
