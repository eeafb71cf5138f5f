import { FreeChoices } from '@/common/net/FreeChoices'
import { Dispatcher } from '@/engine/Dispatcher'
import { word } from '@/globals/word'
import { perRole } from '@/modules/gamestate/perRole'
import type { HeroAttribute } from '@/modules/herocultivatemain/growth'
import { hint } from '@/modules/hint/hint'
import { ItemType } from '@/modules/item_datas/itemKinds'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PTCL_S_Role_SynFashionShowData, role, SendRole } from '@/modules/protocol/role'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { ItemFashionLevelTableDataUtils } from '@/modules/utils/fashion'
import { game } from '@/modules/utils/game'
import { holds } from '@/modules/utils/owned'
import { FashionShowPositionTableData, ItemFashionTableData } from '@/staticdata/fashion'
import { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { type Outfit, POSITIONS } from '../dress'

export const positionOf = ({ id }: { readonly id: number }): number =>
  ItemFashionTableData.getData(id)?.position ?? 0
export const levelRowOf = ({ id, serverData }: RealItem, level = serverData.level) =>
  ItemFashionLevelTableDataUtils.getFashionDataByIDAndLevel(id, level)

const wearing =
  (position: number, FashionUUID: Int64) =>
  (closet: PTCL_S_Role_SynFashionShowData): PTCL_S_Role_SynFashionShowData => ({
    ...closet,
    fashionShowData: closet.fashionShowData.including(position, { FashionUUID }),
  })

/** The player's fashions, and which of them their figure wears. */
export class VORoleClosetControl extends Dispatcher<'ROLE_CLOSET_CHANGE'> {
  static readonly getInstance = single(() => new VORoleClosetControl())

  private readonly bag = VOItemControl.getInstance()
  private readonly role = perRole(() => ({
    roleClosetData: new PTCL_S_Role_SynFashionShowData(),
    levelled: undefined as RealItem | undefined,
  }))
  private readonly choices = new FreeChoices<PTCL_S_Role_SynFashionShowData>(() =>
    this.event('ROLE_CLOSET_CHANGE'),
  )

  sync(data: PTCL_S_Role_SynFashionShowData): void {
    this.role.roleClosetData = data
    this.event('ROLE_CLOSET_CHANGE')
  }

  get charm(): number {
    return this.role.roleClosetData.charm
  }

  get owned(): RealItem[] {
    return this.bag.getItemsByType(ItemType.fashion)
  }

  wornAt(position: number): RealItem | undefined {
    const entry = this.choices.over(this.role.roleClosetData).fashionShowData.getObj(position)
    return entry ? this.bag.getItemByUUID(entry.FashionUUID) : undefined
  }

  isWorn(fashion: RealItem): boolean {
    return this.wornAt(positionOf(fashion)) === fashion
  }

  get curShowEquipment(): Outfit {
    return this.dressedIn(position => this.wornAt(position))
  }

  /** The player in other clothes. */
  dressedIn(fashionAt: (position: number) => RealItem | undefined): Outfit {
    const worn = new Map(POSITIONS.map(position => [position, fashionAt(position)?.id ?? 0]))
    return { worn, sex: MeControl.getInstance().voRole.sex }
  }

  /** All that are owned count, worn or not. */
  get attributes(): HeroAttribute[] {
    return this.owned.flatMap(fashion => levelRowOf(fashion)?.allAttr ?? [])
  }

  /** In percent. */
  get allRoleCritValue(): number {
    return sumOf(this.attributes, ({ value }) => value) / 100
  }

  /** What a closed slot waits for, in words; "" for an open one. */
  whyClosed(position: number): string {
    const {
      condLevel = 0,
      condMaxScore = 0,
      condCharm = 0,
    } = FashionShowPositionTableData.getData(position) ?? {}
    const { level, maxScore } = MeControl.getInstance().voRole
    if (level < condLevel) return word('item_rune_level_unlocking_txt', condLevel)
    if (maxScore < condMaxScore) return word('common_score_open', condMaxScore)
    return this.charm < condCharm ? word('closet_needs_charm', condCharm) : ''
  }

  /** An open slot is empty, though the player has something for it and hasn't chosen to go without. */
  isBare(position: number): boolean {
    const hasChoice = this.owned.some(fashion => positionOf(fashion) === position)
    const isEmptied = game.clientData(ClientSlot.closetEmptied) & (1 << position)
    return hasChoice && !isEmptied && !this.wornAt(position) && !this.whyClosed(position)
  }

  /** A slot waits for a fashion, or a fashion can grow. */
  get hasNews(): boolean {
    return (
      POSITIONS.some(position => this.isBare(position)) ||
      this.owned.some(fashion => this.isEquipmentLvUp(fashion))
    )
  }

  isEquipmentLvUp(fashion: RealItem): boolean {
    const cost = levelRowOf(fashion)?.cost ?? []
    return cost.length > 0 && cost.every(holds)
  }

  /** Puts a fashion on, or takes it off if it is worn. */
  toggle(fashion: RealItem): void {
    const { uuid: fashionUUID } = fashion.serverData
    const position = positionOf(fashion)
    const closed = this.whyClosed(position)
    if (this.isWorn(fashion)) {
      game.setClientData(
        ClientSlot.closetEmptied,
        game.clientData(ClientSlot.closetEmptied) | (1 << position),
      )
      this.choices.ask(role.Role_FashionDown, { fashionUUID }, wearing(position, new Int64()))
    } else if (closed) hint(closed)
    else this.choices.ask(role.Role_FashionUp, { fashionUUID }, wearing(position, fashionUUID))
  }

  /** The one whose next level was asked for last. */
  get levelled(): RealItem | undefined {
    return this.role.levelled
  }

  requestLevelUp(fashion: RealItem): void {
    this.role.levelled = fashion
    SendRole.__cs__p_role_fashionlevelup({ fashionUUID: fashion.serverData.uuid })
  }
}
