import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { ItemType } from '@/modules/item_datas/itemKinds'
import type { VOHeroSkin } from '@/modules/item_datas/VOHeroSkin'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { type PTCL_T_HeroSkin_Decompose, SendMall } from '@/modules/protocol/mall'
import type { ItemHeroSkinGroupTableData } from '@/staticdata/looks'
import { single } from '@/utils/single'
import { addedBy, amountOf, CRIT_DAMAGE, type HeroAttribute, summed } from '../growth'
import { besideInBattle } from './heroLists'
import { VOHeroCultivateControl } from './VOHeroCultivateControl'

const bag = (): VOItemControl => VOItemControl.getInstance()

export class VOHeroSkinControl extends Dispatcher<'RESOLVE_CHANGE'> {
  static readonly getInstance = single(() => new VOHeroSkinControl())

  private readonly role = perRole(() => ({ spares: [] as readonly PTCL_T_HeroSkin_Decompose[] }))

  /** Spare skins by group, as the server last told them. */
  get m_resolveData(): readonly PTCL_T_HeroSkin_Decompose[] {
    return this.role.spares
  }

  set m_resolveData(spares: readonly PTCL_T_HeroSkin_Decompose[]) {
    this.role.spares = spares
    this.event('RESOLVE_CHANGE')
  }

  /** What owning them gives to every hero. Each group counts once. */
  get ownedBonus(): HeroAttribute[] {
    const skins = bag().getItemsByType(ItemType.heroSkin) as VOHeroSkin[]
    return summed(...[...new Set(skins.map(skin => skin.heroSkinGroup))].map(group => group?.allAttr))
  }

  /** What the skins that are worn in the default array give to a hero who fights there: its own more than the others'. */
  wornBonus(hero: VOItemHero): HeroAttribute[] {
    const own = hero.wearSkin?.heroSkinGroup
    const gains = [hero, ...besideInBattle(hero)].flatMap(
      one => one.wearSkin?.heroSkinGroup?.extAttribute ?? [],
    )
    return addedBy([...gains, ...(own?.extAttributeSelf ?? [])])
  }

  /** What owning them adds, as percent of critical damage. */
  getHeroSkinHarmNumber(): number {
    return amountOf(this.ownedBonus, CRIT_DAMAGE) / 100
  }

  requestResolveData(): void {
    SendMall.__cs__p_role_syncitemheroskindecomposedata({})
  }

  /** The first of a group's skins that the player holds. */
  heldSkinOf({ heroSkinID }: ItemHeroSkinGroupTableData): RealItem | undefined {
    return heroSkinID.map(id => bag().getItemByStaticId(id)).find(Boolean)
  }

  getAddNewHeroSkin(hero: VOItemHero): boolean {
    return hero.heroSkinList.some(({ id }) => VOHeroCultivateControl.getInstance().isNew(id))
  }
}
