/*
 * Draws the relics of a hero together with the price and the gains of the next level, and sends
 * the upgrade when the button is pressed. The record is built anew from VOEquipmentControl for
 * each draw and each press, so the part itself remembers just the chosen slot and whether stones
 * may be used. Both the button and the press take their figures from priceOf, which keeps what is
 * shown and what is checked in step. The chosen slot affects the description alone; an upgrade
 * goes to the relic that currentRelic names.
 */
import { outOf } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { UI_ItemEquipmentUpgrade } from '@/guicode/viewuicode/game_hero_equip'
import { hint } from '@/modules/hint/hint'
import { DropType } from '@/modules/item_datas/itemKinds'
import { leadToClaims, tellLack } from '@/modules/item_datas/unclaimed'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { openMall } from '@/modules/mall/mallWays'
import { ShelfId } from '@/modules/mall/ShelfId'
import { PartControl } from '@/modules/panels/PartControl'
import { ItemTableDataUtils, ItemHeroAttrLevelUpLevelTableDataUtils as Levels } from '@/modules/utils/items'
import { ItemHeroAttrLevelUpExchangeTableData } from '@/staticdata/equipment'
import { ItemTableData } from '@/staticdata/items'
import type { Component } from '@/uikit/Component'
import { AttrChangeTipsControl } from '../../AttrChangeTipsControl'
import { showProgress } from '../../cardProgress'
import { CHAOS_STONE, stonesFor } from '../../itemheroequip/equipRules'
import { gainLines } from '../../itemheroequip/gainLines'
import { showAttribute } from '../../showAttribute'
import { VOEquipmentControl } from '../vos/VOEquipmentControl'
import {
  currentRelic,
  RelicState,
  type VOEquipmentData,
  type VOEquipmentItemData,
  waitsFor,
} from '../vos/VOEquipmentData'
import { VoEquipmentUpgrade } from '../vos/VoEquipmentUpgrade'
import { EquipmentPopTipsControl } from './EquipmentPopTipsControl'

const held = (id: number): number => VOItemControl.getInstance().getCountByStaticId(id)
const iconOf = (id: number): string => ItemTableData.getData(id)?.icon_small ?? ''

/** A hero's relics, and the next level of the one under work: on the hero's page, and on a page of their own. */
export class RelicUpgradePart extends PartControl {
  /**
   * The slot whose effect is described, an index into the relics and into the parallel lists of
   * the hero's info row.
   */
  private m_chooseIndex = 0
  private m_use_piece = false

  /**
   * The holder is what the part is shown as. It differs from the block when the block sits inside
   * a larger view, as on the hero's info tab.
   */
  constructor(
    private readonly block: UI_ItemEquipmentUpgrade,
    private readonly heroId: () => number,
    holder: Component = block,
  ) {
    super(holder)
  }

  override initOnceWhenOnShow(): void {
    const { block } = this
    block.m_btn_get.onClick(this, () => openMall(ShelfId.armoury))
    block.m_btn_strengthen.onClick(this, this.upgrade)
    block.m_btn_hook.onClick(this, () => {
      this.m_use_piece = !this.m_use_piece
      this.redraw()
    })
  }

  /**
   * The choice goes back to the first relic on each show, as another hero may be up by then; the
   * setting for stones is kept.
   */
  override updateOnShow(): void {
    this.m_chooseIndex = 0
  }

  override updateOnHide(): void {
    AttrChangeTipsControl.getInstance().refreshFlyTipsStop()
  }

  protected override draw(): void {
    const { block, record } = this
    const {
      m_equipID: id,
      m_smallLevel: level,
      m_attrLevelUpLevTab: row,
      m_equipmentState: state,
    } = currentRelic(record)
    // Past the top level there is no next row, so the current one is compared with itself.
    const next = Levels.getHeroItemLevelTableData(id, level + 1) ?? row
    this.drawRelics(record)
    block.m_txt_name.text = `${ItemTableDataUtils.getName(id)} ${word('common_level', level)}`
    // The last entry of itemLevelNum serves as the full length of the bar: with 10, 20, 30 and a
    // total of 12 it stands at 12 of 30.
    const [total, most] = [record.m_totalLevel, record.m_heroAttrInfoTab.itemLevelNum.at(-1)!]
    showProgress(block.m_bar, total, most, word('relic_total', total, most))
    block.m_attr_list.fill(gainLines(row.attr, next.attr), showAttribute)
    block.c_state.pageIf('all done', state === RelicState.complete)
    // A complete relic must not get here, because priceOf takes the first cost apart and its row
    // has none.
    if (state !== RelicState.complete) this.updateUpgradeBtn(currentRelic(record))
  }

  /**
   * Builds a new record on each access, so callers read it once and work on that one. The hero
   * must have a row in the relic table.
   */
  private get record(): VOEquipmentData {
    return VOEquipmentControl.getInstance().getHeroItemEquipmentDataByID(this.heroId())!
  }

  private drawRelics(record: VOEquipmentData): void {
    const { block, m_chooseIndex: chosen } = this
    const { m_equipmentItemData: relics, m_heroAttrInfoTab: info } = record
    const isComplete = (relic: VOEquipmentItemData) => relic.m_equipmentState === RelicState.complete
    block.m_skill_list.fill(relics, (button, relic, slot) => {
      button.name = `relic_${slot + 1}`
      button.icon = iconOf(relic.m_equipID)
      button.title = `${relic.m_smallLevel}/${relic.m_maxLevel}`
      // The comparison is by identity and holds because currentRelic returns an element of this
      // same record; a relic from a second record would never match.
      button.c_state.page = isComplete(relic)
        ? 'complete'
        : relic === currentRelic(record)
          ? 'under work'
          : 'waiting'
      button.c_choice.pageIf('shown', slot === chosen)
      button.setClick(button, () => {
        this.m_chooseIndex = slot
        this.redraw()
      })
    })
    // The info lists run parallel to the relics, since recordOf maps them from itemid in order;
    // one slot therefore serves for the name, the level and the text.
    const name = ItemTableDataUtils.getName(info.itemid[chosen])
    const isInEffect = isComplete(relics[chosen])
    const standing = isInEffect
      ? word('relic_completed')
      : word('equipment_level_lock', info.itemLevelNum[chosen])
    block.c_lock.pageIf('in effect', isInEffect)
    block.m_txt_level.text = `${name} · ${standing}`
    block.m_txt_info.text = word(info.iteminfo[chosen])
  }

  private updateUpgradeBtn(relic: VOEquipmentItemData): void {
    const { m_btn_strengthen: button, m_btn_hook: box, m_loader_stone, m_txt_stone_num } = this.block
    const { material, needed, stones, total } = this.priceOf(relic)
    // The next level is the last one, as at 9 of 10.
    const isLast = relic.m_smallLevel + 1 === relic.m_maxLevel
    // Set when the hero is missing or too low in level. A locked relic gives "" here, so its
    // button keeps the usual title and the press brings the hint.
    const obstacle = waitsFor(relic)
    button.title =
      obstacle || word(relic.m_smallLevel ? (isLast ? 'relic_finish' : 'relic_upgrade') : 'relic_open')
    button.grayed = !!obstacle
    button.icon = iconOf(material)
    // Both texts get the same figures, and c_num then takes its page from whether the total is
    // enough.
    button.m_txt_num.text = button.m_txt_num_red.text = outOf(total, needed)
    button.c_num.page = obstacle ? 'no matter' : total >= needed ? 'enough' : 'lacking'
    box.selected = this.m_use_piece
    box.title =
      this.m_use_piece && !obstacle ? word('txt_use_chaos_stone_num', stones) : word('txt_use_piece_num_tips')
    m_loader_stone.url = iconOf(CHAOS_STONE)
    m_txt_stone_num.text = held(CHAOS_STONE)
  }

  /**
   * Works out what a level takes and what is there for it. Stones are capped by what the player
   * holds: with 30 needed, 20 held, 5 for a stone and one stone in the bag, stones is 1, replaced
   * 5 and total 25, still short of 30. The second argument lets a caller ask what stones would
   * achieve while the box is unticked.
   */
  private priceOf({ m_attrLevelUpLevTab: row }: VOEquipmentItemData, usesStones = this.m_use_piece) {
    const [{ dropID: material, dropNum: needed }] = row.cost
    // A material without an exchange row counts one for one.
    const perStone = ItemHeroAttrLevelUpExchangeTableData.getData(material)?.num ?? 1
    const stones = usesStones ? Math.min(held(CHAOS_STONE), stonesFor(needed - held(material), perStone)) : 0
    return {
      material,
      needed,
      stones,
      replaced: stones * perStone,
      total: held(material) + stones * perStone,
    }
  }

  /**
   * Goes through the reasons against an upgrade in turn and stops at the first that applies, so
   * the order decides which message the player gets. States come before amounts, since material is
   * of no help while the hero or an earlier relic holds the level back. Stones are asked about
   * last, when nothing else is in the way.
   */
  private upgrade(): void {
    const { record } = this
    const relic = currentRelic(record)
    const {
      m_equipmentState: state,
      m_attrLevelUpLevTab: { UpgradeDemand: demands },
    } = relic
    // Must come before priceOf, which needs a cost in the row.
    if (state === RelicState.complete) return
    const { material, needed, stones, replaced, total } = this.priceOf(relic)
    const upgrades = VoEquipmentUpgrade.getInstance()
    // Made before the question is asked, so the popup later sends the record and relic of this
    // press. The request says just whether stones are used, not how many.
    const send = () => upgrades.requestEquipmentUpgrade(record, relic, stones > 0)
    if (state === RelicState.noHero) hint('relic_no_hero')
    else if (state === RelicState.locked) hint('txt_need_equipment_level', demands[1].itemLevel)
    else if (state === RelicState.heroTooLow) hint('txt_hero_level_not_upgrade_tips', demands[0].itemLevel)
    else if (total < needed)
      tellLack(
        { dropType: DropType.item, dropID: material, dropNum: needed },
        this.priceOf(relic, true).total >= needed ? 'txt_use_piece_num_tips' : undefined,
      )
    else if (leadToClaims({ dropType: DropType.item, dropID: material, dropNum: needed - held(material) }))
      return
    else if (stones && upgrades.checkFirstTipsPop())
      EquipmentPopTipsControl.getInstance().openPopTips({ stones, material, replaced, send })
    else send()
  }
}
