import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewHeroEquipInfo } from '@/guicode/viewuicode/game_hero_equip'
import { hint } from '@/modules/hint/hint'
import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { decideOnce } from '@/modules/panels/decideOnce'
import { SendRole } from '@/modules/protocol/role'
import { ItemEquipTableDataUtils } from '@/modules/utils/equipment'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { single } from '@/utils/single'
import { showAttribute } from '../showAttribute'
import { HeroEquipForgeListControl } from './equip_forge/HeroEquipForgeListControl'
import { HeroEquipForgeStarControl } from './equip_forge/HeroEquipForgeStarControl'
import { nextStarOf } from './equip_forge/stars'
import { HeroEquipStrongControl } from './equip_strong/HeroEquipStrongControl'
import { HeroEquipWearControl } from './equip_wear/HeroEquipWearControl'
import { effectOf, showSlot, showSummary } from './equipCells'
import { gainLines } from './gainLines'
import { equipScenes } from './scenes'
import { showSuit } from './showSuit'
import { tapSlot } from './tapSlot'
import { attributesOfPiece, VoItemHeroEquipControl } from './vos/VoItemHeroEquipControl'
import { SlotState, type VoItemHeroEquipData } from './vos/VoItemHeroEquipData'
import { VoItemHeroEquipServer } from './vos/VoItemHeroEquipServer'

const server = () => VoItemHeroEquipServer.getInstance()
const tellLock = (isLocked: boolean) =>
  hint(isLocked ? 'hero_equip_turn_on_lock_success' : 'hero_equip_turn_off_lock_success')

/** All about one piece, and all that can be done with it. */
export class HeroEquipInfoControl extends PanelControl<UI_ViewHeroEquipInfo> {
  static readonly getInstance = single(() => new HeroEquipInfoControl(UI_ViewHeroEquipInfo, equipScenes.info))

  declare private m_curEquip: VOHeroEquip

  /** A piece that the player doesn't hold is shown as it would come. */
  openItemHeroEquipInfoPage(item: RealItem): void {
    const piece = item.isMe ? item : VOItemFactory.createItemDataBy(item.id, false, 1, 0, 0)
    if (!(piece instanceof VOHeroEquip)) return
    this.turnTo(piece)
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_left.onClick(this, this.step, [-1])
    view.m_btn_right.onClick(this, this.step, [1])
    decideOnce(view.m_btn_lock, view, () => this.toggleLock())
    view.m_btn_change.onClick(this, this.change)
    view.m_btn_down.onClick(this, () => server().requestEquipPosDown(this.m_curEquip))
    view.m_btn_strong.onClick(this, () =>
      HeroEquipStrongControl.getInstance().openItemHeroEquipStrongPage(this.m_curEquip),
    )
    view.m_btn_forge.onClick(this, () =>
      HeroEquipForgeStarControl.getInstance().openEquipForgeStarPage(this.m_curEquip),
    )
    view.m_btn_reset.onClick(this, () => HeroEquipForgeListControl.getInstance().openReset(this.m_curEquip))
  }

  override updateOnShow(): void {
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.hear(VOItemControl.getInstance(), 'ITEM_LOCK', tellLock)
    this.hear(server(), 'WORN', this.turnTo)
    this.hear(server(), 'TAKEN_OFF', this.hideScene)
  }

  protected override draw(): void {
    const { view, m_curEquip: piece } = this
    const { serverData, m_suitTab: suit, bundleHero: wearer } = piece
    showSummary(view.m_item_summary, piece)
    view.m_attr_list.fill(gainLines(attributesOfPiece(piece)), showAttribute)
    view.c_has_suit.pageIf('suit', suit)
    if (suit) showSuit(view.m_item_suit, suit, wearer)
    view.m_loader_piece.url = piece.getIcon()
    view.m_txt_info.text = effectOf(piece) || ItemTableDataUtils.getSource(piece.id)

    view.m_btn_lock.title = word(serverData.lock ? 'equip_unlock' : 'equip_lock')
    view.m_btn_lock.visible = view.m_btn_strong.visible = piece.isMe
    view.m_btn_strong.grayed = serverData.level >= ItemEquipTableDataUtils.getItemEquipHasStarMaxLevel(piece)
    view.m_btn_forge.visible = piece.isMe && !!nextStarOf(piece)
    view.m_btn_reset.visible = serverData.star + serverData.level + serverData.exp > 0

    view.c_wearer.pageIf('worn', wearer)
    view.m_btn_left.visible = view.m_btn_right.visible = this.outfit.length > 1
    view.m_equip_list.fill(this.slots, (cell, slot) => {
      showSlot(cell, slot)
      if (slot.m_state === SlotState.locked)
        cell.m_txt_num.text = word('common_level', slot.m_equipPosTab.level)
      cell.c_choice.page = slot.m_equipBaseData === piece ? 'shown' : 'plain'
      cell.setClick(cell, () => tapSlot(slot))
    })
  }

  private get slots(): VoItemHeroEquipData[] {
    const wearer = this.m_curEquip.bundleHero
    return wearer ? VoItemHeroEquipControl.getInstance().getHeroEquipDataByHeroBase(wearer) : []
  }

  private get outfit(): VOHeroEquip[] {
    return this.slots.flatMap(slot => slot.m_equipBaseData ?? [])
  }

  private turnTo(piece: VOHeroEquip): void {
    this.m_curEquip = piece
    this.redraw()
  }

  private step(by: number): void {
    const { outfit } = this
    this.turnTo(outfit.at((outfit.indexOf(this.m_curEquip) + by) % outfit.length)!)
  }

  private change(): void {
    const { bundleHero: wearer, equipTabData: row } = this.m_curEquip
    if (wearer && row) HeroEquipWearControl.getInstance().openItemHeroEquipWearPage(wearer, row.pos)
  }

  private toggleLock(): void {
    const { uuid: itemUUID, lock } = this.m_curEquip.serverData
    if (lock) SendRole.__cs__p_role_itemunlock({ itemUUID })
    else SendRole.__cs__p_role_itemlock({ itemUUID })
  }
}
