import { Dispatcher } from '@/engine/Dispatcher'
import { showRewards } from '@/modules/gameItems/showRewards'
import { type Drop, HeroQuality, ItemType } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { type PTCL_T_Sociaty_ShopLog, SendSociaty } from '@/modules/protocol/sociaty'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { perGuild } from './perGuild'

const CHESTS: readonly number[] = [ItemType.chest, ItemType.randomChest]

export const luck = (): number => MeControl.getInstance().voRole.sociatyShopLuckyNum
export const mostLuck = (): number => setting('sociaty_shop_max_Luck')
export const isLuckFull = (): boolean => luck() >= mostLuck()

/** A chest opens by itself, with a show of its own. */
export function showUnlessChest(prize: readonly Drop[]): void {
  if (prize.length && !CHESTS.includes(ItemTableData.getData(prize[0].dropID)?.type ?? 0)) showRewards(prize)
}

/** The guild's shop: who has won what. */
export class VOUnionShopControl extends Dispatcher<'SHOP_LOG_CHANGE'> {
  static readonly getInstance = single(() => new VOUnionShopControl())

  private readonly held = perGuild(() => ({ log: [] as readonly PTCL_T_Sociaty_ShopLog[] }))

  /** The shop that is in view lets its strip run to the hero first. It calls `show` whatever happens. */
  reveal: ((heroID: number, show: () => void) => void) | undefined

  get m_roleRewardInfo(): readonly PTCL_T_Sociaty_ShopLog[] {
    return this.held.log
  }
  set m_roleRewardInfo(log: readonly PTCL_T_Sociaty_ShopLog[]) {
    this.held.log = log
    this.event('SHOP_LOG_CHANGE')
  }

  requestShopOpenBoxLog(): void {
    SendSociaty.__cs__p_sociaty_rolegetshopopenboxlog({})
  }

  responseUnionShopData(prize: readonly Drop[]): void {
    if (prize.some(({ dropID }) => ItemTableData.getData(dropID)?.quality === HeroQuality.legend))
      this.requestShopOpenBoxLog()
    showUnlessChest(prize)
  }

  /** The log would give the hero away, so it is fetched afterwards. */
  responseRewardData(prize: readonly Drop[]): void {
    const show = (): void => showRewards(prize, () => this.requestShopOpenBoxLog())
    if (prize.length && this.reveal) this.reveal(prize[0].dropID, show)
    else show()
  }

  /** The legends that the player's best grade has unlocked, by id. */
  getGoldCardHerosData(): ItemTableData[] {
    return all(ItemHeroTableData)
      .filter(({ startUsing, unlockGrade }) => startUsing && unlockGrade <= game.maxGrade())
      .flatMap(({ id }) => ItemTableData.getData(id) ?? [])
      .filter(({ quality }) => quality === HeroQuality.legend)
      .sort((a, b) => a.id - b.id)
  }
}
