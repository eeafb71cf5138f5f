import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { type UI_ItemRuneStoneSlotInfo, UI_ViewRuneStoneInfo } from '@/guicode/viewuicode/game_rune_stone'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { SendRole } from '@/modules/protocol/role'
import { RuneStoneTableDataUtils } from '@/modules/utils/gems'
import { qualityOf } from '@/modules/utils/items'
import type { ItemGemTableData } from '@/staticdata/gems'
import type { BattleArrayGemTableData } from '@/staticdata/towers'
import { single } from '@/utils/single'
import { LEAST_REMADE_QUALITY } from './inlay'
import { RuneStoneRemakeControl } from './RuneStoneRemakeControl'
import { runeStoneScenes } from './scenes'
import { effectOf, showRuneInfo, showStone } from './showStone'
import { isSlotOpen, VORuneStoneControl } from './vos/VORuneStoneControl'

/** One stone over the slots of its part: where it would go, and what it would replace. */
export class RuneStoneInfoControl extends PanelControl<UI_ViewRuneStoneInfo> {
  static readonly getInstance = single(
    () => new RuneStoneInfoControl(UI_ViewRuneStoneInfo, runeStoneScenes.info),
  )

  private readonly store = VORuneStoneControl.getInstance()
  private readonly bag = VOItemControl.getInstance()
  declare private m_data: ItemGemTableData
  private m_battleArrayIdx = 0
  private picked: BattleArrayGemTableData | undefined

  openScene(stone: ItemGemTableData, arrayID = 0): void {
    this.m_data = stone
    this.m_battleArrayIdx = arrayID || this.store.battleArrayIdx
    this.picked = undefined
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_inset.onClick(this, this.inlay)
    view.m_btn_replace.onClick(this, this.replace)
    view.m_btn_down.onClick(this, this.takeDown)
    view.m_btn_remake.onClick(this, this.remake)
    view.m_btn_lock.onClick(this, this.toggleLock)
  }

  override updateOnShow(): void {
    this.watch(this.store, 'RUNE_STONE_PAGE_CHANGE')
    this.watch(this.bag, 'ITEM_CHANGE')
  }

  protected override draw(): void {
    const { view, m_data: stone, target } = this
    const there = this.stoneIn(target)
    showRuneInfo(view.m_rune_info, stone, this.m_battleArrayIdx)
    view.m_btn_lock.c_lock.pageIf('locked', this.held?.serverData.lock)
    view.m_btn_remake.grayed = !!this.whyNoRemake
    view.c_is_remake.pageIf('can be remade', qualityOf(stone.id) >= LEAST_REMADE_QUALITY)
    view.c_is_replace.page = !target ? 'pick' : !there ? 'inlay' : there === stone ? 'inlaid' : 'replace'
    view.m_list_rune_stone.fill(this.slots, (row, slot) => this.drawSlot(row, slot))
  }

  private drawSlot(row: UI_ItemRuneStoneSlotInfo, slot: BattleArrayGemTableData): void {
    const stone = this.stoneIn(slot)
    row.name = `place_${slot.id}`
    row.c_state.page = stone ? 'filled' : isSlotOpen(slot) ? 'empty' : 'closed'
    row.c_same_word_type.pageIf('target', slot === this.target)
    if (stone) showStone(row.m_item_rune, stone)
    row.m_txt_info.text = stone
      ? effectOf(stone, this.m_battleArrayIdx)
      : word(isSlotOpen(slot) ? 'rune_stone_slot_empty' : 'item_rune_level_unlocking_txt', slot.condLevel)
    row.setClick(row, () => {
      this.picked = stone && slot
      this.redraw()
    })
  }

  private get held() {
    return this.bag.getItemByStaticId(this.m_data.id)
  }

  private get slots(): readonly BattleArrayGemTableData[] {
    return RuneStoneTableDataUtils.getSlotMapByPartType(this.m_data.slotType)
  }

  private stoneIn(slot: BattleArrayGemTableData | undefined): ItemGemTableData | undefined {
    return slot && this.store.getRuneStoneMapByDefineID(this.m_battleArrayIdx).get(slot.id)
  }

  /** A part holds one stone of each type, so that one gives way before all. */
  private get target(): BattleArrayGemTableData | undefined {
    const { slots } = this
    return (
      slots.find(slot => this.stoneIn(slot)?.type === this.m_data.type) ??
      this.picked ??
      slots.find(slot => isSlotOpen(slot) && !this.stoneIn(slot))
    )
  }

  private inlay(): void {
    const { target } = this
    if (!target) return
    this.store.requestBattleArrayUpRuneStone(this.m_battleArrayIdx, new Map([[target.id, this.m_data.id]]))
    this.hideScene()
  }

  private replace(): void {
    if (qualityOf(this.stoneIn(this.target)?.id ?? 0) <= qualityOf(this.m_data.id)) this.inlay()
    else ask(word('common_rune_stone_replace_low_quality'), 'replace', () => this.inlay())
  }

  private takeDown(): void {
    if (this.target) this.store.requestBattleArrayDownRuneStone(this.m_battleArrayIdx, [this.target.id])
    this.hideScene()
  }

  private get whyNoRemake(): WordKey | undefined {
    if (this.held?.serverData.lock) return 'rune_stone_remake_not_enought_2'
    return this.store.spareOf(this.m_data.id) < 1 ? 'rune_stone_remake_not_enought_1' : undefined
  }

  private remake(): void {
    if (this.whyNoRemake) hint(this.whyNoRemake)
    else {
      this.hideScene()
      RuneStoneRemakeControl.getInstance().openScene(this.m_data)
    }
  }

  private toggleLock(): void {
    if (!this.held) return
    const { lock, uuid: itemUUID } = this.held.serverData
    if (lock) SendRole.__cs__p_role_itemunlock({ itemUUID })
    else SendRole.__cs__p_role_itemlock({ itemUUID })
  }
}
