import { pictureFiles } from '@/common/assets/pictureFiles'
import { PanelControl } from '@/common/scene/PanelControl'
import { showRedPoint } from '@/common/scene/showRedPoint'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { type UI_ItemRuneStoneSlot, UI_ViewRuneStoneMain } from '@/guicode/viewuicode/game_rune_stone'
import { ask } from '@/modules/alert/ask'
import { openCloset } from '@/modules/game_role_closet/closetWays'
import { dress } from '@/modules/game_role_closet/dress'
import { VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import { openRuneConversion } from '@/modules/game_runes/oldRuneWays'
import { hint } from '@/modules/hint/hint'
import { BagKind } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { openMall } from '@/modules/mall/mallWays'
import { ShelfId } from '@/modules/mall/ShelfId'
import { standBelow } from '@/modules/panels/standBelow'
import { RuneStoneTableDataUtils } from '@/modules/utils/gems'
import { qualityOf } from '@/modules/utils/items'
import { rowsOf } from '@/modules/utils/shapes'
import { type BattleArrayGemTableData, BattleArrayTableData } from '@/staticdata/towers'
import type { ComboBox } from '@/uikit/ComboBox'
import { EventUI } from '@/uikit/EventUI'
import { single } from '@/utils/single'
import { RuneStoneCompoundControl } from './compound/RuneStoneCompoundControl'
import { RuneGood, StoneLabel } from './inlay'
import { RuneStoneInfoControl } from './RuneStoneInfoControl'
import { RuneStoneWordsControl } from './RuneStoneWordsControl'
import { runeStoneScenes } from './scenes'
import { iconOf, showStones } from './showStone'
import { checkCanCompound, getRunesByCondition, heldStones, type Stones } from './vos/stoneLists'
import { isSlotOpen, VORuneStoneControl } from './vos/VORuneStoneControl'

const SEEN_STONES = 24

const arrays = rowsOf(BattleArrayTableData)
const labels = RuneStoneTableDataUtils.getRuneStoneType

/** The ordinary arrays, or those of one mode; a league's array stands alone. */
function teamsBeside(arrayID: number): BattleArrayTableData[] {
  const shown = BattleArrayTableData.getData(arrayID)
  const belongs = (row: BattleArrayTableData) =>
    shown?.fightType ? row.fightType === shown.fightType : shown?.canDefine ? row.canDefine : row === shown
  return arrays()
    .filter(belongs)
    .sort((a, b) => a.order - b.order)
}

/** The slots of one array over the player's stones. */
export class RuneStoneMainControl extends PanelControl<UI_ViewRuneStoneMain> {
  static readonly getInstance = single(
    () => new RuneStoneMainControl(UI_ViewRuneStoneMain, runeStoneScenes.main),
  )

  private readonly store = VORuneStoneControl.getInstance()
  private readonly bag = VOItemControl.getInstance()
  private arrayIdx = 0

  /** The slots' marks, and the stones that can be seen before the list is moved. */
  firstFiles(): readonly SubloadItem[] {
    const stones = heldStones(this.store.battleArrayIdx).slice(0, SEEN_STONES)
    return pictureFiles([
      ...labels(StoneLabel.part).map(({ icon }) => icon),
      ...stones.map(({ row }) => iconOf(row.id)),
    ])
  }

  openScene(arrayID = 0): void {
    this.arrayIdx = arrayID || this.store.battleArrayIdx
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const filter of [view.m_combox_part, view.m_combox_attr])
      filter.on(EventUI.STATE_CHANGED, this, this.redraw)
    view.m_btn_inlay.on(EventUI.STATE_CHANGED, this, this.quickInlay)
    view.m_checkbox.selected = true
    view.m_checkbox.onClick(this, this.redraw)
    view.m_btn_compound.onClick(this, this.compound)
    view.m_btn_transform.onClick(this, openRuneConversion)
    view.m_btn_citiaoyulan.onClick(this, () => RuneStoneWordsControl.getInstance().openScene())
    view.m_btn_shuxingyulan.onClick(this, () => RuneStoneWordsControl.getInstance().openScene(this.arrayIdx))
    view.m_btn_down.onClick(this, this.takeDown)
    view.m_btn_all_down.onClick(this, this.takeAllDown)
    view.m_btn_closet.onClick(this, openCloset)
    view.m_btn_draw.onClick(this, () => openMall(ShelfId.stoneDraw))
    this.redPoint(view.m_btn_compound, () => this.composite.length)
  }

  override updateOnShow(): void {
    const { view, bag } = this
    fillFilter(view.m_combox_part, StoneLabel.part, 'rune_stone_all_parts')
    fillFilter(view.m_combox_attr, StoneLabel.school, 'rune_stone_all_schools')
    this.watch(this.store, 'RUNE_STONE_PAGE_CHANGE')
    this.watch(bag, 'ITEM_CHANGE')
    this.watch(VORoleClosetControl.getInstance(), 'ROLE_CLOSET_CHANGE')
    this.hear(bag, 'ITEM_LOCK', (isLocked: boolean) =>
      hint(isLocked ? 'rune_stone_turn_on_lock_success' : 'rune_stone_turn_off_lock_success'),
    )
  }

  override updateOnHide(): void {
    this.store.markSeen()
  }

  protected override draw(): void {
    const { view, bag, store, arrayIdx } = this
    for (const [amount, id] of [
      [view.m_item_cost_1, RuneGood.dust],
      [view.m_item_cost_2, RuneGood.essence],
    ] as const) {
      amount.m_loader_icon.url = iconOf(id)
      amount.m_txt_num.text = bag.getCountByStaticId(id)
    }
    view.c_transform.pageIf('old runes', bag.getItemsByBagType(BagKind.oldRunes).length)
    if (view.c_transform.page === 'old runes') return
    dress(view.m_btn_closet.m_item_role, VORoleClosetControl.getInstance().curShowEquipment)
    view.m_itemFightValue.m_txt_fighting.text = store.caculateBattleArrayRuneFightValue(arrayIdx)
    view.m_btn_compound.grayed = !this.composite.length
    view.m_btn_down.grayed = !this.filledSlots.length
    view.m_btn_all_down.grayed = !this.isAnyInlaid
    this.drawTeams()
    view.m_list_part.fill(labels(StoneLabel.part), (row, { typeId, name }) => {
      row.m_txt_name.text = word(name)
      row.m_list_slot.fill(RuneStoneTableDataUtils.getSlotMapByPartType(typeId), (cell, slot) =>
        this.drawSlot(cell, slot),
      )
    })
    const shelf = [arrayIdx, view.m_combox_part.value, view.m_combox_attr.value] as const
    const stones = getRunesByCondition(...shelf)
    view.c_empty.page = stones.length ? 'stones' : heldStones(arrayIdx).length ? 'none such' : 'none yet'
    view.m_list_rune_stone.fill(stones, (cell, each) => {
      showStones(cell, each)
      cell.c_is_new.pageIf('new', store.isNew(each.row.id))
      showRedPoint(cell, store.getCurTeamRuneRedPoint(arrayIdx, each.row))
      cell.setClick(cell, () => RuneStoneInfoControl.getInstance().openScene(each.row, this.arrayIdx))
    })
    standBelow(view.m_host, view.m_list_rune_stone)
    // What a red point calls for stands below all that are inlaid: one that is better, is new or fills an empty slot.
    const calling = [
      ({ row }: Stones) => store.getCurTeamRuneRedPoint(arrayIdx, row),
      ({ row }: Stones) => store.isNew(row.id),
      ({ row }: Stones) => store.fillsSlot(arrayIdx, row),
    ].map(calls => stones.findIndex(calls))
    view.m_list_rune_stone.openAt(calling.find(at => at >= 0) ?? -1, true, shelf.join())
  }

  private drawTeams(): void {
    const { m_list_team: list, m_btn_inlay: copy } = this.view
    const teams = teamsBeside(this.arrayIdx)
    list.fill(teams, (tab, row) => {
      tab.name = `team_${row.arrayID}`
      tab.c_index.selectedIndex = Math.max(0, row.teamId - 1)
      showRedPoint(tab, this.store.getCurTeamRuneRedPoint(row.arrayID))
      tab.setClick(tab, () => {
        this.arrayIdx = row.arrayID
        this.redraw()
      })
    })
    list.selectedIndex = teams.findIndex(({ arrayID }) => arrayID === this.arrayIdx)
    const sources = labels(StoneLabel.source).filter(({ sortIndex }) => sortIndex !== this.arrayIdx)
    copy.values = sources.map(({ sortIndex }) => sortIndex)
    copy.items = sources.map(({ name, sortIndex }) => word(name, sortIndex))
    copy.selectedIndex = -1
    copy.title = word('rune_stone_quick_inlay')
  }

  private drawSlot(cell: UI_ItemRuneStoneSlot, slot: BattleArrayGemTableData): void {
    const stone = this.store.getRuneStoneMapByDefineID(this.arrayIdx).get(slot.id)
    const part = RuneStoneTableDataUtils.getRuneStoneTypeByPart(StoneLabel.part, slot.slotType)
    cell.name = `slot_${slot.id}`
    cell.c_state.page = stone ? 'filled' : isSlotOpen(slot) ? 'empty' : 'closed'
    cell.c_quality.selectedIndex = stone ? qualityOf(stone.id) : 0
    cell.m_loader_icon.url = stone ? iconOf(stone.id) : (part?.icon ?? '')
    cell.setClick(cell, () => {
      if (stone) RuneStoneInfoControl.getInstance().openScene(stone, this.arrayIdx)
      else if (!isSlotOpen(slot)) hint('item_rune_level_unlocking_txt', slot.condLevel)
      else this.listPart(slot.slotType)
    })
  }

  private listPart(part: number): void {
    const { m_combox_part: filter } = this.view
    filter.selectedIndex = filter.values.indexOf(part)
    this.redraw()
  }

  private get composite(): Stones[] {
    return checkCanCompound(this.arrayIdx, this.view.m_checkbox.selected)
  }

  private get isAnyInlaid(): boolean {
    return arrays().some(({ arrayID }) => this.store.stonesOf(arrayID).length)
  }

  private get filledSlots(): number[] {
    return [...this.store.getRuneStoneMapByDefineID(this.arrayIdx).keys()]
  }

  private compound(): void {
    const { composite } = this
    if (composite.length) RuneStoneCompoundControl.getInstance().openScene(composite)
    else hint('rune_stone_none_to_compound', RuneStoneTableDataUtils.getCompoundTab(1, 1)?.itemNum)
  }

  private takeDown(): void {
    const { store, arrayIdx, filledSlots } = this
    if (!filledSlots.length) hint('rune_stone_none_inlaid')
    else
      ask(word('rune_stone_down_ensure'), 'takeOff', () =>
        store.requestBattleArrayDownRuneStone(arrayIdx, filledSlots),
      )
  }

  private takeAllDown(): void {
    const { store, arrayIdx } = this
    if (!this.isAnyInlaid) hint('rune_stone_none_inlaid')
    else ask(word('rune_stone_all_down_ensure'), 'takeOff', () => store.requestAllTeamDownRuneStone(arrayIdx))
  }

  private quickInlay(): void {
    const { store, arrayIdx, filledSlots } = this
    const source = store.getRuneStoneMapByDefineID(this.view.m_btn_inlay.value)
    const stones = new Map([...source].map(([slot, { id }]) => [slot, id]))
    this.redraw()
    if (!stones.size) hint('rune_stone_team_inlay_no_rune')
    else if (!filledSlots.length) store.requestBattleArrayUpRuneStone(arrayIdx, stones)
    else
      ask(word('rune_stone_team_inlay_ensure'), 'replace', () =>
        store.requestBattleArrayDownRuneStone(arrayIdx, filledSlots, stones),
      )
  }
}

function fillFilter(filter: ComboBox, type: number, all: WordKey): void {
  const rows = labels(type)
  filter.values = [0, ...rows.map(({ typeId }) => typeId)]
  filter.items = [word(all), ...rows.map(({ name }) => word(name))]
  filter.icons = ['', ...rows.map(({ icon }) => icon)]
  filter.selectedIndex = 0
}
