import { word } from '@/globals/word'
import { VOHeroCultivateControl } from '@/modules/herocultivatemain/vos/VOHeroCultivateControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { countOf } from '../../server/bag'
import { guildOf } from '../../server/guilds'
import { openMatchOf } from '../../server/matches/Match'
import type { Collector } from './Collector'
import { tap } from './eventLife'
import { ModePlayer } from './ModePlayer'
import { Partner } from './Partner'
import type { NodeGame } from './startGame'

const GUILD = 1037
const SLOTS = [1, 2, 3, 4]
const TEAM = [1, 2, 3, 4, 5]
/** Of four ladder battles one is lost. */
const LOSES_EVERY = 4
const MOST_ROUNDS = 5
/** The shop's shelf that sells piths for gold, which stand in for missing cards. */
const PITHS = 'ware_place_103'

/** Comes every day, fights a few battles and spends no money. */
export class Regular {
  battles = 0

  private readonly duelist: ModePlayer

  constructor(
    private readonly game: NodeGame,
    private readonly collector: Collector,
  ) {
    this.duelist = new ModePlayer(game)
  }

  async live(battles: number): Promise<void> {
    await this.collector.goHome()
    for (let battle = 0; battle < battles; battle++) await this.fight()
    await this.cooperate()
    await this.joinGuild()
    await this.collector.collect()
    await this.tendChests()
    await this.buyPiths()
    await this.raiseHeroes()
    // What was taken finishes further tasks, and some free draws come a minute after each other.
    for (let round = 0; round < MOST_ROUNDS && (await this.collector.collect()); round++)
      await this.game.hide(61_000)
  }

  private async fight(): Promise<void> {
    await this.duelist.findBattle()
    this.duelist.decide(++this.battles % LOSES_EVERY > 0)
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
    if (!NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(GUILD)) return
    await this.duelist.joinGuild()
    await this.collector.goHome()
  }

  private async tendChests(): Promise<void> {
    for (const slot of SLOTS) {
      if (await this.game.sees(`slot_${slot} > txt_empty`)) continue
      await tap(this.game, `slot_${slot}`)
      await this.tapAny('ViewOpenTimeLockBox > btn_open', 'btn_timeUnlock', 'btn_line_up')
      await this.collector.goHome()
    }
    await this.tapAny('ItemHomeChest > btn_open')
    await this.collector.goHome()
  }

  private async buyPiths(): Promise<void> {
    const { game, collector } = this
    await tap(game, 'btn_shop')
    while (!(await game.see(PITHS)).includes(word('UI_describe_59'))) {
      const before = countOf(game.onServer.role, ItemId.gold)
      await tap(game, PITHS)
      await this.tapAny('btn_type')
      await collector.backTo(PITHS)
      if (countOf(game.onServer.role, ItemId.gold) === before) break
    }
    await collector.goHome()
  }

  private async raiseHeroes(): Promise<void> {
    await tap(this.game, 'btn_heros')
    for (const slot of TEAM) {
      await tap(this.game, `slot_${slot}`)
      await tap(this.game, 'btn_information')
      if (!VOHeroCultivateControl.getInstance().role.usePith) await this.tapAny('checkbox')
      await this.tapAny('btn_upgrade')
      await this.tapAny('btn_ensure')
      await this.collector.backTo('item_list_hero > slot_')
    }
    await this.collector.goHome()
  }

  private async tapAny(...names: string[]): Promise<void> {
    for (const name of names) if (await this.game.sees(name)) return tap(this.game, name)
  }
}
