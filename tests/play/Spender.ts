import { VOHeroCultivateControl } from '@/modules/herocultivatemain/vos/VOHeroCultivateControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { ItemHeroPithTableData } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { countOf, type Stack } from '../../server/bag'
import { heroesOf, levelRowOf } from '../../server/heroes'
import { lineUpOf } from '../../server/lineUps'
import { rowOf, rowsOf } from '../../server/tables'
import type { Collector } from './Collector'
import type { NodeGame } from './startGame'
import { tap, tapAny } from './steps'

/** Gold for spare stones; the day's shelf, its piths left out; then the chests, the best one first. */
const TREATS = ['814024', 'place_102', 'place_104', 'place_105', 'place_106', '814015', '814014']
/** Piths for gold, which stand in for missing cards. */
const PITHS = 'place_103'
/** Of the gold: what a level of a hero that the player doesn't use may cost. */
const SMALL_CHANGE = 0.25

/** Spends gold and diamonds as most players do: on the team, and on what the shop shows first. */
export class Spender {
  constructor(
    private readonly game: NodeGame,
    private readonly collector: Collector,
  ) {}

  async spend(): Promise<void> {
    await this.shop(...TREATS)
    await this.raise(this.team)
    await this.raise(this.others)
    if (this.team.some(hero => this.costOf(hero) < this.gold)) {
      await this.shop(PITHS)
      await this.raise(this.team)
    }
  }

  private get role() {
    return this.game.onServer.role
  }

  private get gold(): number {
    return countOf(this.role, ItemId.gold)
  }

  private get team(): Stack[] {
    const team = lineUpOf(this.role, 1)
    return heroesOf(this.role).filter(({ id }) => team.includes(id))
  }

  private get others(): Stack[] {
    const { team } = this
    return heroesOf(this.role).filter(hero => !team.includes(hero))
  }

  private costOf({ id, level }: Stack): number {
    return levelRowOf(id, level)!.cost.find(({ dropID }) => dropID === ItemId.gold)?.dropNum ?? Infinity
  }

  private canRaise(hero: Stack): boolean {
    const { needCount, cost } = levelRowOf(hero.id, hero.level)!
    const { quality } = rowOf(ItemTableData, hero.id)!
    const pith = rowsOf(ItemHeroPithTableData).find(row => row.heroQuality === quality)
    const isInTeam = this.team.includes(hero)
    const stands = isInTeam && pith ? countOf(this.role, pith.pithId) / pith.convertCount : 0
    return (
      cost.length > 0 &&
      (isInTeam || this.costOf(hero) < SMALL_CHANGE * this.gold) &&
      hero.count - 1 + Math.floor(stands) >= needCount &&
      cost.every(({ dropID, dropNum }) => countOf(this.role, dropID) >= dropNum)
    )
  }

  private async shop(...wares: readonly string[]): Promise<void> {
    const purse = () => this.gold + countOf(this.role, ItemId.diamond)
    await tap(this.game, 'btn_shop')
    for (const ware of wares)
      for (let before = 0; before !== purse(); ) {
        before = purse()
        if (!(await this.collector.reach(`ware_${ware}`))) break
        await tapAny(this.game, 'btn_type', 'btn_confirm_cost')
        await tapAny(this.game, 'ViewOpenBoxShow > btn_skip')
        await tapAny(this.game, 'ViewOpenCompensateRewardInfo > btn_confirm')
        // The shop takes no taps for a moment after a purchase.
        await this.game.wait(600)
        await this.collector.backTo('ware_')
      }
    await this.collector.goHome()
  }

  private async raise(heroes: readonly Stack[]): Promise<void> {
    const ready = heroes.filter(hero => this.canRaise(hero))
    if (!ready.length) return
    await tap(this.game, 'btn_heros', 'tab_heroes')
    for (const hero of ready) {
      const slot = lineUpOf(this.role, 1).indexOf(hero.id) + 1
      await this.collector.reach(slot ? `slot_${slot}` : `hero_${hero.id}`)
      await tapAny(this.game, 'btn_information')
      while (this.canRaise(hero)) {
        const { level } = hero
        if (this.team.includes(hero) !== VOHeroCultivateControl.getInstance().role.usePith)
          await tapAny(this.game, 'checkbox')
        await tapAny(this.game, 'btn_upgrade')
        await tapAny(this.game, 'btn_ensure')
        await this.collector.backTo('btn_upgrade')
        if (hero.level === level) break
      }
      await this.collector.backTo('item_list_hero > slot_')
    }
    await this.collector.goHome()
  }
}
