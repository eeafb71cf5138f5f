import { word } from '@/globals/word'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { settings } from '../../content/settings'
import { countOf } from '../../server/bag'
import { guildOf } from '../../server/guilds/guilds'
import { openMatchOf } from '../../server/matches/Match'
import type { Collector } from './Collector'
import { ModePlayer } from './ModePlayer'
import { Partner } from './Partner'
import { Spender } from './Spender'
import type { NodeGame } from './startGame'
import { tap, tapAny } from './steps'

const SLOTS = [1, 2, 3, 4]
const MOST_ROUNDS = 5
const COOP_CARD = settings.item_id_cooparationCard.value
const CARDS_PER_CHEST = 10

interface Habits {
  /** Of so many ladder battles one is lost. */
  readonly losesEvery?: number
  /** Has a quarter of an hour, which a co-op battle alone would take. */
  readonly isBrief?: boolean
}

/** Comes every day, fights a few battles and spends no money. */
export class Regular {
  battles = 0

  private readonly duelist: ModePlayer
  private readonly spender: Spender

  constructor(
    private readonly game: NodeGame,
    private readonly collector: Collector,
    private readonly habits: Habits = {},
  ) {
    this.duelist = new ModePlayer(game)
    this.spender = new Spender(game, collector)
  }

  async live(battles: number): Promise<void> {
    await this.collector.goHome()
    for (let battle = 0; battle < battles; battle++) await this.fight()
    if (!this.habits.isBrief) await this.cooperate()
    await this.joinGuild()
    await this.collector.collect()
    await this.tendChests()
    await this.spender.spend()
    // What was taken finishes further tasks, and some free draws come a minute after each other.
    for (let round = 0; round < MOST_ROUNDS && (await this.collector.collect()); round++)
      await this.game.hide(61_000)
  }

  private async fight(): Promise<void> {
    await this.duelist.findBattle()
    this.duelist.decide(++this.battles % (this.habits.losesEvery ?? 4) > 0)
    await this.leaveBattle('ViewPvpEnd')
  }

  private async cooperate(): Promise<void> {
    const { game } = this
    const partner = new Partner(game)
    await tap(game, 'ButtonHomeCooperate')
    // The first one begins at once, and stands still under its slides.
    if (await game.sees('ViewSelectCooperation')) {
      await partner.confirm('ViewSelectCooperation', 'btn_quick')
      await game.until('a match', () => openMatchOf(game.onServer.role))
      await this.duelist.startBy()
    } else
      for (const slide of ['coop_tip_together', 'UI_describe_38'] as const) {
        await game.see(word(slide))
        await tap(game, 'text_close')
      }
    await partner.play(60_000)
    await partner.skip(30 * 60_000)
    await this.leaveBattle('ViewPvpEndCoopration')
  }

  private async leaveBattle(endScreen: string): Promise<void> {
    await this.game.see(endScreen)
    await this.collector.goHome()
  }

  private async joinGuild(): Promise<void> {
    if (guildOf(this.game.onServer.role)) return
    if (!NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.guild)) return
    await this.duelist.joinGuild()
    await this.collector.goHome()
  }

  private async tendChests(): Promise<void> {
    for (const slot of SLOTS) {
      if (await this.game.sees(`slot_${slot} > txt_empty`)) continue
      await tap(this.game, `slot_${slot}`)
      await tapAny(this.game, 'ViewOpenTimeLockBox > btn_open', 'btn_timeUnlock', 'btn_line_up')
      await this.collector.goHome()
    }
    while (countOf(this.game.onServer.role, COOP_CARD) >= CARDS_PER_CHEST) {
      await tapAny(this.game, 'ItemHomeChest > btn_open')
      await this.collector.goHome()
    }
  }
}
