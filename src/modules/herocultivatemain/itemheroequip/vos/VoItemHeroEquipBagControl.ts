import { Dispatcher } from '@/engine/Dispatcher'
import type { WordKey } from '@/globals/words'
import { perRole } from '@/modules/gamestate/perRole'
import { BagKind, ItemType } from '@/modules/item_datas/itemKinds'
import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type { PTCL_S_Role_SynItemData } from '@/modules/protocol/role'
import { ItemEquipTableDataUtils } from '@/modules/utils/equipment'
import { setting } from '@/modules/utils/setting'
import { all, listBy } from '@/modules/utils/shapes'
import {
  ItemEquipPieceTableData,
  ItemEquipSuitTableData,
  ItemHeroEquipPosLockTableData,
} from '@/staticdata/equipment'
import { ItemTableData } from '@/staticdata/items'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { SlotState, type VoItemHeroEquipData } from './VoItemHeroEquipData'

/** Pieces that are promised to other heroes of a team. */
type Reserved = ReadonlySet<VOHeroEquip>
/** What two pieces are compared by, the weightiest first. */
type Merits = (piece: VOHeroEquip) => readonly number[]

const byQuality: Merits = ({ baseData, serverData }) => [baseData.quality, serverData.star, serverData.level]
const byGrowth: Merits = ({ serverData }) => [serverData.star, serverData.level, serverData.exp]

function isBetter(one: VOHeroEquip, other: VOHeroEquip, merits = byQuality): boolean {
  const theirs = merits(other)
  const lead = merits(one).map((merit, at) => merit - theirs[at])
  return (lead.find(Boolean) ?? 0) > 0
}

/** Of equals, the first. */
function bestOf(pieces: readonly (VOHeroEquip | undefined)[], merits = byQuality): VOHeroEquip | undefined {
  return pieces.reduce((best, one) => (one && (!best || isBetter(one, best, merits)) ? one : best), undefined)
}

const bag = () => VOItemControl.getInstance()
const isPiece = (item: RealItem): item is VOHeroEquip => item instanceof VOHeroEquip
const isFree = (piece: VOHeroEquip): boolean => piece.serverData.owner.isZero()
const kindsFor = ({ heroData }: VOItemHero, pos: number) =>
  ItemEquipTableDataUtils.getItemEquipTabBothIDAndGroupID(pos, heroData?.heroJob ?? 0)

export const positionsOf = listBy(ItemHeroEquipPosLockTableData, 'heroID')

/** By hero: the suits that are made for it. */
export const suitsOf = listBy(ItemEquipSuitTableData, 'specialHero')

/** Answers what the equipment screens ask about the bag, and marks new kinds of pieces. */
export class VoItemHeroEquipBagControl extends Dispatcher<'NEW_EQUIP_CHANGE'> {
  static readonly getInstance = single(() => new VoItemHeroEquipBagControl())

  /** By kind: the first piece that came while the player had none of it. */
  private readonly role = perRole(() => ({ m_addData: new Map<number, Int64>() }))

  // --- lists ---

  /** Worn pieces first, then the better ones. */
  getHeroEquipVecByBag(): VOHeroEquip[] {
    const pieces = bag().getItemsByBagType(BagKind.heroEquip).filter(isPiece)
    for (const piece of pieces) piece.updateSortEquipWeight()
    return pieces.sort((a, b) => b.m_sortWeight - a.m_sortWeight)
  }

  /** A filter of 0 lets all through. */
  getEquipDataByCheckBoxLimit(pos = 0, job = 0, quality = 0): VOHeroEquip[] {
    return this.getHeroEquipVecByBag().filter(
      ({ equipTabData: row, baseData }) =>
        (!pos || row?.pos === pos) &&
        (!job || row?.heroGroup.includes(job)) &&
        (!quality || baseData.quality === quality),
    )
  }

  /** What a hero of this job could put on. */
  getBagHeroEquipDataByEquipPos(pos: number, job: number): VOHeroEquip[] {
    return job ? this.getEquipDataByCheckBoxLimit(pos, job).filter(isFree) : []
  }

  /** The other pieces that nobody wears: food, or copies to forge with, which must be fresh. */
  getBagAllEquipDataLimitHasHero(piece: VOHeroEquip, only: 'unlocked' | 'fresh copies'): VOHeroEquip[] {
    const fits = ({ id, serverData: { lock, level, star, exp } }: VOHeroEquip) =>
      only === 'unlocked' ? !lock : id === piece.id && !level && !star && !exp
    return this.getHeroEquipVecByBag().filter(other => other !== piece && isFree(other) && fits(other))
  }

  /** The kinds of experience that are held. */
  getItemEquipPieceVecData(): RealItem[] {
    return all(ItemEquipPieceTableData)
      .flatMap(({ id }) => bag().getItemByStaticId(id) ?? [])
      .sort((a, b) => b.id - a.id)
  }

  /** Each piece takes a place in the equipment bag, and so does each kind of experience. */
  get usedRoom(): number {
    return bag().getItemsByBagType(BagKind.heroEquip).length + this.getItemEquipPieceVecData().length
  }

  /** What somebody hears for whom no free piece fits. */
  get noneFits(): WordKey {
    return this.getHeroEquipVecByBag().length ? 'hero_item_no_equip_wear' : 'equip_none_yet'
  }

  get room(): number {
    return setting('item_hero_equip_bag_max_num')
  }

  // --- the best to wear ---

  getItemTopEquipByID(id: number, reserved?: Reserved): VOHeroEquip | undefined {
    const pieces = bag().getItemArrByStaticID(id).filter(isPiece)
    return bestOf(pieces.filter(piece => isFree(piece) && !reserved?.has(piece)))
  }

  getSuitEquipByPostion(hero: VOItemHero, pos: number, reserved?: Reserved): VOHeroEquip | undefined {
    const ids = suitsOf(hero.id)
      .flatMap(suit => suit.equipVec)
      .filter(id => ItemEquipTableDataUtils.getItemHeroEquipTableData(id)?.pos === pos)
    return bestOf(
      ids.map(id => this.getItemTopEquipByID(id, reserved)),
      byGrowth,
    )
  }

  /** By position. A piece of the hero's own suit comes before any other. */
  getHeroEquipAllUpMap(
    hero: VOItemHero,
    slots: readonly VoItemHeroEquipData[],
    reserved?: Reserved,
  ): Map<number, VOHeroEquip> {
    const chosen = new Map<number, VOHeroEquip>()
    for (const { m_type: pos } of slots.filter(slot => slot.m_state !== SlotState.locked)) {
      const piece = this.getSuitEquipByPostion(hero, pos, reserved) ?? this.bestFor(hero, pos, reserved)
      if (piece) chosen.set(pos, piece)
    }
    return chosen
  }

  isItemEquipHasChange(hero: VOItemHero, pos: number, worn: VOHeroEquip | undefined): boolean {
    return !!this.changeFor(hero, pos, worn)
  }

  /** What the heroes would put on, now or once their level opens the place. */
  awaitedBy(heroes: readonly VOItemHero[]): ReadonlySet<VOHeroEquip> {
    const awaited = new Set<VOHeroEquip>()
    for (const hero of heroes)
      for (const { pos } of positionsOf(hero.id)) {
        const piece = this.changeFor(hero, pos, hero.wornAt(pos), awaited)
        if (piece) awaited.add(piece)
      }
    return awaited
  }

  /** Whether one of them could have a better piece from a hero that is neither among them nor in the usual line-up. */
  isBetterWornByOthers(heroes: readonly VOItemHero[]): boolean {
    const busy = [...heroes, ...bag().getDefaultHeros()].map(({ id }) => id)
    const idle = this.getHeroEquipVecByBag().filter(
      ({ bundleHero: wearer, m_suitTab: suit }) =>
        wearer && !busy.includes(wearer.id) && suit?.specialHero !== wearer.id,
    )
    return heroes.some(hero =>
      positionsOf(hero.id).some(({ pos, level }) => {
        const worn = hero.wornAt(pos)
        if (hero.serverData.level < level || worn?.m_suitTab?.specialHero === hero.id) return false
        const kinds = kindsFor(hero, pos).map(({ id }) => id)
        return idle.some(piece => kinds.includes(piece.id) && (!worn || isBetter(piece, worn)))
      }),
    )
  }

  private changeFor(
    hero: VOItemHero,
    pos: number,
    worn: VOHeroEquip | undefined,
    reserved?: Reserved,
  ): VOHeroEquip | undefined {
    const ofSuit = this.getSuitEquipByPostion(hero, pos, reserved)
    if (ofSuit) return !worn || worn.id !== ofSuit.id || isBetter(ofSuit, worn) ? ofSuit : undefined
    if (worn?.m_suitTab?.specialHero === hero.id) return undefined
    const best = this.bestFor(hero, pos, reserved)
    return best && (!worn || isBetter(best, worn)) ? best : undefined
  }

  curEquipPosHasEquipWear(pos: number, job: number): boolean {
    return ItemEquipTableDataUtils.getItemEquipTabBothIDAndGroupID(pos, job).some(({ id }) =>
      bag()
        .getItemArrByStaticID(id)
        .some(item => isPiece(item) && isFree(item)),
    )
  }

  private bestFor(hero: VOItemHero, pos: number, reserved?: Reserved): VOHeroEquip | undefined {
    return bestOf(kindsFor(hero, pos).map(({ id }) => this.getItemTopEquipByID(id, reserved)))
  }

  // --- what is new ---

  /** One that was eaten or forged away before the player looked calls nobody. */
  get m_addEquipBag(): boolean {
    return [...this.role.m_addData.values()].some(uuid => bag().getItemByUUID(uuid))
  }

  isNew({ id, serverData }: RealItem): boolean {
    return !!this.role.m_addData.get(id)?.equal(serverData.uuid)
  }

  /** Before the bag has the sync. */
  itemEquipBagRedPoint({ changeItem }: PTCL_S_Role_SynItemData): void {
    const marks = this.role.m_addData
    for (const id of marks.keys()) if (!bag().getItemByStaticId(id)) marks.delete(id)
    for (const { itemID, ItemUUID } of changeItem) {
      const isEquipment = ItemTableData.getData(itemID)?.type === ItemType.heroEquip
      if (isEquipment && !marks.has(itemID) && !bag().getItemByStaticId(itemID)) marks.set(itemID, ItemUUID)
    }
  }

  /** The player has seen this one, or all. */
  markSeen(piece?: RealItem): void {
    if (!piece) this.role.m_addData.clear()
    else if (this.isNew(piece)) this.role.m_addData.delete(piece.id)
    this.event('NEW_EQUIP_CHANGE')
  }
}
