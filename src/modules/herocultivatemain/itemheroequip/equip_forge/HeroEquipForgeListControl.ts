import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewHeroEquipForgeReset } from '@/guicode/viewuicode/game_hero_equip'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import type { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import { showDrops } from '@/modules/panels/drops'
import { fitToList } from '@/modules/panels/fitToList'
import { ItemEquipTableDataUtils, ItemEquipForgeTableDataUtils as Stars } from '@/modules/utils/equipment'
import { single } from '@/utils/single'
import { showListed, showSummary } from '../equipCells'
import { EQUIP_EXP } from '../equipRules'
import { equipScenes } from '../scenes'
import { VoItemHeroEquipBagControl } from '../vos/VoItemHeroEquipBagControl'
import { VoItemHeroEquipServer } from '../vos/VoItemHeroEquipServer'

interface Choice {
  readonly needed: number
  readonly copies: Set<VOHeroEquip>
  done(copies: readonly VOHeroEquip[]): void
}

const server = () => VoItemHeroEquipServer.getInstance()
const bag = () => VoItemHeroEquipBagControl.getInstance()

/** Lists what the reset of a piece gives back; or the copies to choose from for its next star. */
export class HeroEquipForgeListControl extends PanelControl<UI_ViewHeroEquipForgeReset> {
  static readonly getInstance = single(
    () => new HeroEquipForgeListControl(UI_ViewHeroEquipForgeReset, equipScenes.forgeList),
  )

  declare private m_curEquip: VOHeroEquip
  /** Absent for a reset. */
  private choice: Choice | undefined

  openReset(piece: VOHeroEquip): void {
    this.open(piece, undefined)
  }

  openHeroItemEquipChoosePage(piece: VOHeroEquip, needed: number, done: Choice['done']): void {
    this.open(piece, { needed, done, copies: new Set() })
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_choose.onClick(this, this.confirm)
    this.view.m_btn_reset.onClick(this, () => {
      if (bag().usedRoom > bag().room) hint('hero_item_equip_bag_not_enough_tips')
      else server().requestHeroItemEquipStarReset(this.m_curEquip)
    })
  }

  override updateOnShow(): void {
    this.hear(server(), 'RESET', this.hideScene)
  }

  protected override draw(): void {
    const { view, choice, m_curEquip: piece } = this
    showSummary(view.m_item_summary, piece)
    view.c_page_type.pageIf('choose', choice)
    view.m_txt_title.text = word(choice ? 'equip_copies_title' : 'equip_reset_title')
    if (choice) this.drawCopies(choice)
    else {
      view.m_txt_tips.text = word('hero_item_equip_reset_equip_drop_tips')
      showDrops(view.m_list_forge_reset, refundOf(piece))
    }
    fitToList(view, choice ? view.m_list_forge_choose : view.m_list_forge_reset)
  }

  private open(piece: VOHeroEquip, choice: Choice | undefined): void {
    this.m_curEquip = piece
    this.choice = choice
    this.scene.showScene()
  }

  private get offered(): VOHeroEquip[] {
    return bag().getBagAllEquipDataLimitHasHero(this.m_curEquip, 'fresh copies')
  }

  private drawCopies({ copies, needed }: Choice): void {
    const { view } = this
    const { offered } = this
    const lack = offered.length < needed ? `${word('hero_item_equip_forge_not_enough_tips')} · ` : ''
    view.m_txt_tips.text = `${lack}${copies.size}/${needed}`
    view.m_btn_choose.grayed = copies.size < needed
    view.m_list_forge_choose.fill(offered, (cell, copy) => {
      showListed(cell, copy, () => this.choose(copy))
      cell.c_choice.page = copies.has(copy) ? 'chosen' : 'plain'
    })
  }

  /** A locked copy is spent only after a question. */
  private choose(copy: VOHeroEquip): void {
    const { copies, needed } = this.choice!
    const add = () => {
      copies.add(copy)
      this.redraw()
    }
    if (copies.delete(copy)) this.redraw()
    else if (copies.size >= needed) return
    else if (copy.serverData.lock) ask(word('equip_forge_locked'), 'choose', add)
    else add()
  }

  private confirm(): void {
    const { copies, needed, done } = this.choice!
    if (this.offered.length < needed) hint('hero_item_equip_forge_not_enough_tips')
    else if (copies.size < needed) hint('hero_item_equip_forge_star_cost_not_enough')
    else {
      this.hideScene()
      done([...copies])
    }
  }
}

function refundOf({ id, serverData: { star, level, exp } }: VOHeroEquip): Drop[] {
  return [
    { dropType: DropType.item, dropID: id, dropNum: Stars.getItemEquipForgeStarSumLevel(id, star) },
    {
      dropType: DropType.item,
      dropID: EQUIP_EXP,
      dropNum: ItemEquipTableDataUtils.getItemStepExpNum(id, 0, level, exp),
    },
  ].filter(({ dropNum }) => dropNum)
}
