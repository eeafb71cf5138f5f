import { format } from 'node:util'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { SceneControl } from '@/common/scene/SceneControl'
import { InputSprite } from '@/engine/InputSprite'
import { stage } from '@/engine/Stage'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { flawsIn } from './flaws'
import type { NodeGame } from './startGame'
import { type Target, targetsIn } from './targets'

/** Longer than the game waits for any reply. */
const BLOCKED_MS = 40_000
/** So many taps among the same scenes mean that there is no way out. */
const TRAPPED_TAPS = 600
const TEXTS = ['', 'a', '7', '英雄', '[b]<i>%s$&', 'long '.repeat(60)]

/**
 * A player without a plan, for Node: taps whatever can be tapped, the less tried the sooner, and cuts the line now and
 * then. Fails on an error of client or server, and on a screen that stays blocked or has no way out.
 */
export class Wanderer {
  /** The ids of all scenes that have been open. */
  readonly scenesSeen = new Set<number>()
  /** The ids of the messages that the server had no answer for. */
  readonly refused = new Set<number>()
  /** How often each was seen; once may be a moment's, while a reply is on its way. */
  readonly flaws = new Map<string, number>()

  private readonly tries = new Map<string, number>()
  private readonly lastSteps: string[] = []
  private place = { scenes: '', taps: 0 }

  constructor(
    private readonly game: NodeGame,
    private seed: number,
  ) {
    const logic = MessageManager.getInstance().getSocketByType(SocketType.logic)
    logic.on('EVENT_REFUSED', this, (id: number) => this.refused.add(id))
  }

  async wander(taps: number): Promise<void> {
    const { error } = console
    const errors: string[] = []
    console.error = (...values) => errors.push(format(...values))
    try {
      for (let tap = 0; tap < taps; tap++) {
        await this.step()
        if (errors.length) await this.fail(errors.join('\n'))
      }
    } finally {
      console.error = error
    }
  }

  private async step(): Promise<void> {
    const { game } = this
    const { sprite, path, at } = this.choose(await this.awaitTargets())
    this.lastSteps.push(path)
    this.lastSteps.splice(0, this.lastSteps.length - 12)
    if (this.chance() < 0.06) await game.drag(at, [at[0], this.chance() * stage.height])
    else await game.tap(at)
    if (sprite instanceof InputSprite && sprite.focused) {
      sprite.type(TEXTS[Math.floor(this.chance() * TEXTS.length)])
      sprite.blur()
    }
    if (this.chance() < 0.01) game.cutLine()
    await game.wait(this.pause())
    await this.notePlace()
    for (const flaw of flawsIn(stage)) this.flaws.set(flaw, (this.flaws.get(flaw) ?? 0) + 1)
  }

  /** Often too short for what the tap began, where faults hide; sometimes long enough for a match to come. */
  private pause(): number {
    if (GameStateControl.getInstance().getTypeStateCurrent() === GameState.battle) return 1500
    const chance = this.chance()
    return chance < 0.3 ? 33 : chance < 0.9 ? 450 : 4000
  }

  private async awaitTargets(): Promise<Target[]> {
    for (let waited = 0; waited < BLOCKED_MS; waited += 250) {
      const targets = targetsIn(stage, '')
      if (targets.length) return targets
      await this.game.wait(250)
    }
    return this.fail('The screen stays blocked.')
  }

  private choose(targets: readonly Target[]): Target {
    const urges = targets.map(({ path }) => this.chance() / (1 + (this.tries.get(path) ?? 0)))
    const target = targets[urges.indexOf(Math.max(...urges))]
    this.tries.set(target.path, (this.tries.get(target.path) ?? 0) + 1)
    return target
  }

  private async notePlace(): Promise<void> {
    const ids = SceneControl.getInstance()
      .scenes()
      .map(scene => scene.sceneId)
    for (const id of ids) this.scenesSeen.add(id)
    if (this.place.scenes !== ids.join()) this.place = { scenes: ids.join(), taps: 0 }
    if (++this.place.taps > TRAPPED_TAPS) await this.fail(`There is no way out of the scenes ${ids}.`)
  }

  private async fail(why: string): Promise<never> {
    const steps = this.lastSteps.join('\n')
    throw new Error(`${why}\n\nThe last taps:\n${steps}\n\nOn the screen:\n${await this.game.screen()}`)
  }

  private chance(): number {
    this.seed = (Math.imul(this.seed, 1664525) + 1013904223) >>> 0
    return this.seed / 2 ** 32
  }
}
