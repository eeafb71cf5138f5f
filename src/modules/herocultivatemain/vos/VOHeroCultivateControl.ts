import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { type Drop, ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type { PTCL_S_Role_SynItemData } from '@/modules/protocol/role'
import { newItemSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { ItemHeroPithTableDataUtils, qualityOf } from '@/modules/utils/items'
import { holds } from '@/modules/utils/owned'
import { setting } from '@/modules/utils/setting'
import { rowsOf } from '@/modules/utils/shapes'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { amountOf, CRIT_DAMAGE, spareCards } from '../growth'

/** What a level of a hero or of a skill costs. */
export interface Price {
  readonly heroCard: number
  readonly needCount: number
  readonly cost: readonly Drop[]
}

const heroes = rowsOf(ItemHeroTableData)

const bag = (): VOItemControl => VOItemControl.getInstance()

export const evolveStone = (): number => setting('item_id_evolve_stone')

export const cardsFor = ({ heroCard }: Price): number => spareCards(bag().getCountByStaticId(heroCard))

/** What the hero pages remember, and what the rest of the game asks about heroes. */
export class VOHeroCultivateControl extends Dispatcher<'ADD_HERO' | 'PITH_CHOICE'> {
  static readonly getInstance = single(() => new VOHeroCultivateControl())

  readonly role = perRole(() => ({
    /** The hero whose level-up was asked for last. */
    saveLvUpHero: undefined as VOItemHero | undefined,
    /** The myth hero that was called last. */
    calledHero: 0,
    usePith: false,
  }))

  /** One choice holds for the levels of heroes and of skills, whose prices may both be on the screen. */
  togglePith(): void {
    this.role.usePith = !this.role.usePith
    this.event('PITH_CHOICE')
  }

  /** Whether the player has gained this hero or skin and not looked at it. Kept with the role, so that a reload forgets none. */
  isNew(id: number): boolean {
    return game.clientData(newItemSlot(id)) === 1
  }

  get hasNewHero(): boolean {
    return heroes().some(({ id }) => this.isNew(id))
  }

  /** Percent of critical damage that the levels of all heroes give. */
  get allHeroCritValue(): number {
    const heroes = bag().getHerosArmedGeneral()
    return sumOf(heroes, hero => amountOf(hero.levelData?.allAttr, CRIT_DAMAGE)) / 100
  }

  /** Before the bag has the sync. */
  markArrivals({ changeItem }: PTCL_S_Role_SynItemData): void {
    const arrivals = changeItem.filter(({ itemID }) => {
      const type = ItemTableData.getData(itemID)?.type
      return (type === ItemType.hero || type === ItemType.heroSkin) && !bag().getItemByStaticId(itemID)
    })
    for (const { itemID } of arrivals) game.setClientData(newItemSlot(itemID), 1)
    if (arrivals.length) this.event('ADD_HERO')
  }

  /** The player has looked at it. */
  removeItem(id: number): void {
    if (!this.isNew(id)) return
    game.setClientData(newItemSlot(id), 0)
    this.event('ADD_HERO')
  }

  /** With the piths that may stand in for missing cards. */
  isHeroCultivateLvUp(row: Price | undefined): boolean {
    if (!row?.cost.length || !row.cost.every(holds)) return false
    const missing = Math.max(0, row.needCount - cardsFor(row))
    const pith = ItemHeroPithTableDataUtils.getConfigByQuality(qualityOf(row.heroCard))
    return !missing || (!!pith && bag().getCountByStaticId(pith.pithId) >= missing * pith.convertCount)
  }

  /** Whether a myth hero can be called now. */
  mythHeroIsSynthesis(hero: VOItemHero): boolean {
    const call = hero.m_mythHeroData
    return (
      !!call && !hero.isMe && hero.getCarryHeroNum() === call.linkHeros.length && call.callCost.every(holds)
    )
  }
}
