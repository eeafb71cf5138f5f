import type { VOPlistAnimation } from './VOPlistAnimation'

/** Animations that belong together, and the sprite sheets with their frames. */
export class VOPlist {
  readonly plists: string[] = []
  readonly animations = new Map<string, VOPlistAnimation>()

  getVOPlistAnimation(name: string): VOPlistAnimation | undefined {
    return this.animations.get(name)
  }
}
