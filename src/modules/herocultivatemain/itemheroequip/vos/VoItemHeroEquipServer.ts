import { Dispatcher } from '@/engine/Dispatcher'
import type { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { SendHeroCultivate as Send } from '@/modules/protocol/herocultivate'
import { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'

/** By position. */
type Outfit = ReadonlyMap<number, VOHeroEquip>
type Cost = Iterable<readonly [item: RealItem, amount: number]>

const uuidOf = ({ serverData }: RealItem): Int64 => serverData.uuid

function costOf(cost: Cost): HashMap<Int64, number> {
  const map = new HashMap<Int64, number>()
  for (const [item, amount] of cost) map.putObj(uuidOf(item), amount)
  return map
}

function wishOf(hero: VOItemHero, outfit: Outfit) {
  const equip = new HashMap<number, Int64>()
  for (const [pos, piece] of outfit) equip.putObj(pos, uuidOf(piece))
  return { targetHeroUUID: uuidOf(hero), equip }
}

/** The requests of hero equipment. Its events tell the open pages of success; "WORN" comes with the piece. */
export class VoItemHeroEquipServer extends Dispatcher<
  'STRENGTHENED' | 'WORN' | 'TAKEN_OFF' | 'FORGED' | 'RESET'
> {
  static readonly getInstance = single(() => new VoItemHeroEquipServer())

  /** Of the last change that was asked for: the pieces whose attributes are news, and those that they replace. */
  m_cacheAllUpData: readonly VOHeroEquip[] = []
  replaced: readonly VOHeroEquip[] = []

  requestEquipLevelUp(piece: VOHeroEquip, food: Cost): void {
    Send.__cs__p_role_equiplevelup({ equipUUID: uuidOf(piece), cost: costOf(food) })
  }

  requestEquipPosUp(piece: VOHeroEquip, hero: VOItemHero): void {
    const targetPos = piece.equipTabData?.pos
    this.m_cacheAllUpData = [piece]
    this.replaced = hero.wornPieces().filter(worn => worn.equipTabData?.pos === targetPos)
    Send.__cs__p_role_equipposup({ targetHeroUUID: uuidOf(hero), equipUUID: uuidOf(piece), targetPos })
  }

  requestEquipPosDown(piece: VOHeroEquip): void {
    Send.__cs__p_role_equipposdown({ equipUUID: uuidOf(piece) })
  }

  requestEquipPosAllUp(hero: VOItemHero, outfit: Outfit): void {
    Send.__cs__p_role_equipposallup(wishOf(hero, outfit))
  }

  requestEquipPosAllDown(hero: VOItemHero): void {
    Send.__cs__p_role_equipposalldown({ heroUUID: uuidOf(hero) })
  }

  requestHeroGroupEquipAllDown(heroes: readonly VOItemHero[]): void {
    Send.__cs__p_role_batchequipposdown({ heros: heroes.map(uuidOf) })
  }

  requestHeroGroupEquipAllUp(outfits: ReadonlyMap<VOItemHero, Outfit>): void {
    Send.__cs__p_role_batchequipposup({ equips: [...outfits].map(([hero, outfit]) => wishOf(hero, outfit)) })
  }

  requestHeroItemEquipForgeStar(piece: VOHeroEquip, copies: readonly VOHeroEquip[]): void {
    const cost = costOf(copies.map(copy => [copy, copy.count]))
    Send.__cs__p_role_equip_starup({ equipUUID: uuidOf(piece), cost })
  }

  requestHeroItemEquipStarReset(piece: VOHeroEquip): void {
    Send.__cs__p_role_equip_reset({ equipUUID: uuidOf(piece) })
  }
}
