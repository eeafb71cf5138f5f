import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { attribute } from '../../server/attributes'
import type { Role } from '../../server/roles'
import { Duelist } from './Duelist'
import type { Player } from './Player'

/** What the server has stored once the end step has run. */
const OVER = 600
const GLANCE_MS = 300
const HELPER = 'ViewGameBattleHelper'

type Spot = readonly [x: number, y: number]

/** Knows nothing but to do what the finger shows. */
export class Pupil {
  /** Game time that has passed under the pupil's eyes. */
  spentMs = 0
  firstMergeMs = 0
  /** Runs whenever no finger shows. */
  idle: (() => Promise<void>) | undefined

  /** Also while the player is on the way back from a reload. */
  declare role: Role

  constructor(public game: Player) {}

  get progress(): number {
    return attribute(this.role, Attr.ROLE_ATTR_GUIDE)
  }

  /** Makes a role that gets the tutorial. */
  async enrol(name?: string): Promise<void> {
    this.game.server.game.hasTutorial = true
    await this.game.logIn(name)
    this.role = this.game.onServer.role
  }

  /** To the tutorial's end. `beforeMove` sees every finger first; if it gives true, the pupil looks again. */
  async follow(beforeMove?: () => Promise<unknown>, patienceMs = 10 * 60_000): Promise<void> {
    while (this.progress < OVER) {
      if (this.spentMs > patienceMs)
        throw new Error(`Stuck at ${this.progress}:\n${await this.game.screen()}`)
      if (!(await this.shown()).length) await this.idle?.()
      else if (!(await beforeMove?.())) await this.move()
      await this.game.wait(GLANCE_MS)
      this.spentMs += GLANCE_MS
    }
  }

  /** The monsters of a level walk on at once, for whoever has seen that before; but not while the lesson is about to speak. */
  async hurry(): Promise<void> {
    const { game } = this
    if (!(await game.sees('guide_mask')) && (await game.sees('random_dice_me')))
      await new Duelist(game).skip(3000)
  }

  /** Where to tap, or from where to where to drag. */
  private async shown(): Promise<Spot[]> {
    const ways: [names: string[], off: Spot][] = [
      [
        ['drag_from', 'drag_to'],
        [0, 0],
      ],
      [['bone_finger'], [0, 0]],
      // The helper's arrows stand above their pieces, and its hand below its fingertip.
      [
        [`${HELPER} > arrow_1`, `${HELPER} > arrow_2`],
        [0, 70],
      ],
      [[`${HELPER} > hand`], [-10, -38]],
    ]
    for (const [names, [dx, dy]] of ways) {
      const places = await Promise.all(names.map(name => this.game.glimpse(name)))
      if (places.every(place => !!place)) return places.map(([x, y]) => [x + dx, y + dy])
    }
    return []
  }

  private async move(): Promise<void> {
    const [from, to] = await this.shown()
    if (to) {
      await this.game.drag(from, to)
      this.firstMergeMs ||= this.spentMs
    } else if (from) await this.game.tap(from)
  }
}
