/*
 * Draws a list with one cell for each hero record that VOEquipmentControl gives. The records are
 * worked out afresh on each draw, put in order and handed to the list, whose cells show the relic
 * that currentRelic picks. A tap passes the record on to EquipmenUpgradeControl, which opens the
 * page of that hero.
 */
import { word } from '@/globals/word'
import {
  UI_ItemHeroEquipmentPanel,
  type UI_item_equipStrengthen,
} from '@/guicode/viewuicode/game_hero_cultivate'
import { PartControl } from '@/modules/panels/PartControl'
import { ownedOf } from '@/modules/utils/owned'
import { ItemTableData } from '@/staticdata/items'
import { showProgress } from '../cardProgress'
import { heroOf } from '../vos/heroLists'
import { EquipmenUpgradeControl } from './equipment/EquipmenUpgradeControl'
import { VOEquipmentControl } from './vos/VOEquipmentControl'
import {
  canGrow,
  currentRelic,
  RelicState,
  type VOEquipmentData,
  type VOEquipmentItemData,
  waitsFor,
} from './vos/VOEquipmentData'

/** The hero page's tab with all heroes that have relics; the player's own come first. */
export class HeroEquipmentPanelControl extends PartControl<UI_ItemHeroEquipmentPanel> {
  constructor() {
    super(UI_ItemHeroEquipmentPanel.createInstance())
  }

  protected override draw(): void {
    const records = VOEquipmentControl.getInstance().getInlizeHeroWithEquipmentData()
    // Number(!hero) is 0 for a hero in hand and 1 for a missing one, so the held come first. The
    // sort keeps the table's order within both groups, and the array is a new one, so sorting it
    // in place changes nothing elsewhere.
    records.sort((a, b) => Number(!a.m_heroData) - Number(!b.m_heroData))
    this.view.m_list_hero.fill(records, showEquipStrengthen)
    // The index is looked up after the sort, as it must match the order of the cells; it is -1
    // when no relic can grow.
    this.view.m_list_hero.openAt(records.findIndex(canGrow))
  }
}

function showEquipStrengthen(cell: UI_item_equipStrengthen, record: VOEquipmentData): void {
  const relic = currentRelic(record)
  const hero = heroOf(record.m_heroID)
  // The row of a complete relic has no cost, so cost may be undefined here.
  const [cost] = relic.m_attrLevelUpLevTab.cost
  cell.name = `relics_${record.m_heroID}`
  cell.m_loader_hero.url = hero?.getHeroIcon() ?? ''
  cell.m_txt_name.text = hero?.getName() ?? ''
  // By itself it would be taken for the hero's own level, of which the next relic may need more.
  cell.m_txt_level.text = `${word('relic_tab')} ${word('common_level', record.m_totalLevel)}`
  cell.m_equip_loader.url = ItemTableData.getData(relic.m_equipID)?.icon_small ?? ''
  cell.m_loader_icon.url = ItemTableData.getData(cost?.dropID ?? 0)?.icon_small ?? ''
  if (cost) showProgress(cell.m_bar, ownedOf(cost), cost.dropNum)
  cell.c_state.page = standingOf(relic)
  cell.m_txt_need.text =
    waitsFor(relic) || (relic.m_equipmentState === RelicState.complete ? word('relic_all_done') : '')
  cell.setClick(cell, () => EquipmenUpgradeControl.getInstance().openEquipmentView(record))
}

/**
 * Both locked and lacking end up as 'collecting'.
 */
function standingOf({ m_equipmentState: state }: VOEquipmentItemData) {
  if (state === RelicState.noHero) return 'no hero'
  if (state === RelicState.heroTooLow) return 'waits'
  if (state === RelicState.ready) return 'ready'
  return state === RelicState.complete ? 'complete' : 'collecting'
}
