import { showRedPoint } from '@/common/scene/showRedPoint'
import { stage } from '@/engine/Stage'
import type { StageEvent } from '@/engine/StageEvent'
import { word } from '@/globals/word'
import type { UI_ItemLegendStone } from '@/guicode/viewuicode/basic_component'
import type { UI_PanelLegendStone } from '@/guicode/viewuicode/game_hero_cultivate'
import { chooseArray } from '@/modules/item_datas/lineUps'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { showLegendGem } from '@/modules/items/showLegendGem'
import { openMall, openMonthCards } from '@/modules/mall/mallWays'
import { isGemTabOpen } from '@/modules/mall/redPoints'
import { ShelfId } from '@/modules/mall/ShelfId'
import { PartControl } from '@/modules/panels/PartControl'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { ItemLegendGemTableDataUtils } from '@/modules/utils/gems'
import { go } from '@/modules/utils/go'
import { ownedOf } from '@/modules/utils/owned'
import { settingText } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import type { Team } from '../heroHooks'
import { areGemsOpen, openLegendGem, trophiesForGems } from './gemWays'
import { LegendStoneTradeControl } from './LegendStoneTradeControl'
import { type GemList, VOItemLegendGemControl } from './vos/VOItemLegendGemControl'
import { VOItemLegendGemData } from './vos/VOItemLegendGemData'

const ARRAYS = [1, 2, 3, 4, 5]

/** The hero page's tab of legend gems: the default array's gem over all others. */
export class LegendStonePageControl extends PartControl<UI_PanelLegendStone> {
  private readonly store = VOItemLegendGemControl.getInstance()
  declare private tabs: Tabs<GemList>
  /** What the last drawing showed, to tell a gem that has just been put on. */
  private shown: Team | undefined

  constructor(
    view: UI_PanelLegendStone,
    private readonly team: () => Team,
  ) {
    super(view)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const tab = (list: GemList) =>
      ({
        title: `legend_gem_list_${list}`,
        redPoint: () => this.store.syncAllGemData()[list].redpoint,
      }) as const
    this.tabs = new Tabs(
      this,
      { owned: tab('owned'), missing: tab('missing'), wearable: tab('wearable'), starring: tab('starring') },
      { list: view.m_list_tab, fillsWidth: true },
    )
    view.m_btn_go.onClick(this, () => openMall(ShelfId.gemDraw))
    view.m_btn_jump_lifeCard.onClick(this, openMonthCards)
    view.m_btn_resolve.onClick(this, () => LegendStoneTradeControl.getInstance().openScene('resolve'))
    view.m_btn_synth.onClick(this, () => LegendStoneTradeControl.getInstance().openScene('synth'))
    view.m_btn_info.onClick(this, (tap: StageEvent) => {
      tap.stopPropagation()
      view.c_show.pageIf('materials', view.c_show.page !== 'materials')
    })
  }

  override updateOnShow(): void {
    this.shown = undefined
    this.view.c_show.page = 'gems'
    this.hear(stage, 'click', () => this.view.c_show.pageIf('materials', false))
  }

  protected override draw(): void {
    const isOpen = areGemsOpen()
    this.view.c_gem_tab.pageIf('open', isOpen)
    if (isOpen) this.drawGems()
    else this.drawLock()
  }

  private drawLock(): void {
    this.view.m_txt_gem_score.text = word('legend_gem_locked_tips', trophiesForGems())
  }

  private drawGems(): void {
    const { view } = this
    const { gemList } = this.store.syncAllGemData()[this.tabs.current]
    this.drawTeam(this.team())
    view.c_empty.pageIf('gems', gemList.length)
    view.m_btn_go.visible = isGemTabOpen()
    view.m_list_stone.fill(gemList, ({ m_item_stone: cell }, gem) => {
      cell.name = `gem_${gem.m_item.id}`
      drawGem(cell, gem, this.tabs.current === 'wearable' && this.store.shouldBeWorn(gem))
    })
    standBelow(view.m_host, view.m_list_stone)
    for (const [list, ids] of [
      [view.m_list_materials_base, 'legend_gem_levelup_material_ids'],
      [view.m_list_materials_awaken, 'legend_gem_awaken_material_ids'],
    ] as const)
      list.fill(settingText(ids).split(',').map(Number), (cell, id) => {
        cell.m_loader_icon.url = ItemTableData.getData(id)?.icon ?? ''
        cell.m_txt_num.text = VOItemControl.getInstance().getCountByStaticId(id)
        cell.setClick(cell, () => go.itemInfo(id))
      })
  }

  private drawTeam(team: Team): void {
    const { view, shown } = this
    const { gem, heroes } = team
    view.m_list_team.fill(ARRAYS, (tab, arrayID) => {
      tab.name = `team_${arrayID}`
      tab.c_index.selectedIndex = arrayID - 1
      tab.setClick(tab, () => chooseArray(arrayID))
    })
    view.m_list_team.selectedIndex = team.arrayID - 1
    view.m_list_hero.fill(heroes, (cell, hero) => {
      cell.m_loader_icon.url = hero.getIcon(true)
    })
    // White on the dark ground: the colours of these texts are made for paper.
    view.m_txt_gemInfo.text = word(
      gem
        ? (ItemLegendGemTableDataUtils.getGemDataByStar(gem.id, 1)?.activeSkillInfo ?? '')
        : 'legend_gem_none_worn',
    )
    if (gem) drawGem(view.m_item_stone, new VOItemLegendGemData(gem))
    else {
      showLegendGem(view.m_item_stone, undefined)
      showRedPoint(view.m_item_stone, false)
      view.m_item_stone.setClick(view.m_item_stone, () => this.tabs.open('wearable'))
    }
    if (gem && shown?.arrayID === team.arrayID && shown.gem !== gem) view.t_set.play()
    this.shown = team
  }
}

/** Whatever lights the list's tab lights a cell, too. */
function drawGem(cell: UI_ItemLegendStone, gem: VOItemLegendGemData, shouldBeWorn = false): void {
  const { m_item: item, isHeld, composeCost } = gem
  showLegendGem(cell, item, isHeld)
  showRedPoint(cell, shouldBeWorn || gem.isstar || gem.islevelup || gem.m_compound)
  cell.setClick(cell, () => openLegendGem(item, 'wanted'))
  if (isHeld) return
  const held = ownedOf(composeCost)
  cell.m_txt_name.text = item.getName()
  cell.m_list_star.fill([], () => {})
  cell.c_compound.pageIf('can be composed', gem.m_compound)
  cell.c_levelup.page = gem.m_compound ? 'enough, green bar' : held ? 'material short, blue bar' : 'no bar'
  for (const bar of [cell.m_bar_blue, cell.m_bar_green]) {
    bar.max = composeCost.dropNum
    bar.value = held
  }
}
