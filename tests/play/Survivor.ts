import { TICK_MS } from '@/modules/battle/base/rules'
import { Duelist } from './Duelist'
import { ModePlayer } from './ModePlayer'
import type { Player } from './Player'

const STRETCH_MS = 10_000

/** Plays the brave trials with the finger, and always takes the first piece on offer. */
export class Survivor extends Duelist {
  constructor(private readonly player: Player) {
    super(player)
  }

  /** From home. */
  async openTrials(title: string): Promise<void> {
    await new ModePlayer(this.player).enter(title)
    await this.player.see('ViewRoguelikeMain')
  }

  /** From the page that has the button. */
  async start(page = 'ViewRoguelikeMain'): Promise<void> {
    await this.player.tap(`${page} > btn_pk`)
    await this.player.see('ViewGameFightPve')
    await this.player.seeNo('ViewGameSubloading')
  }

  offered(): Promise<readonly number[]> {
    return this.player.inBattle(({ EquipOffer }) => EquipOffer.getInstance().equipIds)
  }

  async choose(card = 1): Promise<void> {
    await this.player.see(`offer_${card}`)
    await this.player.wait(600)
    await this.player.tap(`offer_${card}`)
  }

  /** In stretches: the server ends a run, and its word needs a frame to arrive even when no move is left. */
  override async play(untilMs = Number.POSITIVE_INFINITY): Promise<boolean> {
    for (;;) {
      const next = Math.min(untilMs, (await this.glance()).ticks * TICK_MS + STRETCH_MS)
      if (!(await super.play(next))) return false
      if (next === untilMs) return true
      await this.player.wait(50)
    }
  }

  /** Until the battle is so old, or over. */
  async survive(untilMs?: number): Promise<void> {
    const { player } = this
    while (!(await this.play(untilMs)) && (await this.offered()).length) {
      // A level that comes with the last second is offered no more.
      await player.until(
        'a choice or the end',
        async () => (await player.sees('offer_1')) || player.sees('ViewPveFightOver'),
      )
      if (await player.sees('ViewPveFightOver')) return
      await this.choose()
    }
  }

  async giveUpRun(): Promise<void> {
    await this.player.tap('button_pause')
    await this.player.tap('btn_home')
    await this.confirm('ViewAlert')
  }

  /** Back to the page that the run began on. */
  async leave(page = 'ViewRoguelikeMain'): Promise<void> {
    await this.player.tap('ViewPveFightOver > btn_ensure')
    await this.player.see(page)
  }
}
