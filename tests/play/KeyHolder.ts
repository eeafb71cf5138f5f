/*
 * Leads a player from the main panel through creating a room and racing to the end screen, then
 * back to the key's view, with one tap or wait after another.
 */
import { Partner } from './Partner'
import type { Player } from './Player'

/** Plays mythic plus with the finger. */
export class KeyHolder extends Partner {
  constructor(private readonly holder: Player) {
    super(holder)
  }

  /** From the main panel. */
  async openRoom(): Promise<void> {
    const { holder } = this
    await holder.tap('btn_play')
    await holder.wait(600)
    // This dialog does not always come, so it is confirmed only if seen after the wait.
    if (await holder.sees('ViewMythicPlusLockTeam')) await this.confirm('ViewMythicPlusLockTeam')
    await this.confirm('ViewCreateMythicPlusRoom', 'btn_create')
  }

  async reachField(): Promise<void> {
    await this.holder.see('ItemMythicPlusInfo')
    await this.holder.seeNo('ViewGameSubloading')
  }

  /** To the end, with the skill and the bosses. */
  async race(): Promise<void> {
    // Stops at 20,000, 36,000, 52,000 and so on to tap whichever buttons are there, until play
    // returns false.
    for (let until = 20_000; await this.play(until); until += 16_000) {
      await this.holder.wait(50)
      for (const button of ['item_skillInfo', 'button_summonBoss'])
        if (await this.holder.sees(button)) await this.holder.tap(button)
    }
  }

  async backToKey(): Promise<void> {
    await this.holder.tap('ViewPvpEndCoopration > btn_ensure')
    await this.holder.see('ViewMythicPlusMain')
  }
}
