import { Duelist } from './Duelist'
import type { Player } from './Player'

/** Plays co-op battles with the finger. */
export class Partner extends Duelist {
  constructor(private readonly player: Player) {
    super(player)
  }

  override async search(): Promise<void> {
    await this.player.tap('ButtonHomeCooperate')
    await this.confirm('ViewSelectCooperation', 'btn_quick')
  }

  override async giveUp(): Promise<void> {
    await this.player.tap('btn_giveup')
    await this.confirm('ViewAlert')
    await this.player.see('ViewPvpEndCoopration')
  }

  override async goHome(): Promise<void> {
    await this.player.tap('ViewPvpEndCoopration > btn_ensure')
    await this.player.reachHome()
  }
}
