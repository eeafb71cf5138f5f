import { PanelControl } from '@/common/scene/PanelControl'
import { type UI_ItemListEquipForge, UI_ViewHeroEquipForgeStar } from '@/guicode/viewuicode/game_hero_equip'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { tellLack } from '@/modules/item_datas/unclaimed'
import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { tapCell } from '@/modules/items/cellTap'
import { ItemEquipForgeTableDataUtils as Stars } from '@/modules/utils/equipment'
import { holds } from '@/modules/utils/owned'
import { single } from '@/utils/single'
import { showProgress } from '../../cardProgress'
import { lackIn } from '../../levelPrice'
import { showAttribute } from '../../showAttribute'
import { showListed, showStars, showSummary } from '../equipCells'
import { equipScenes } from '../scenes'
import { VoItemHeroEquipServer } from '../vos/VoItemHeroEquipServer'
import { HeroEquipForgeListControl } from './HeroEquipForgeListControl'
import { nextStarOf, starLines } from './stars'

const server = () => VoItemHeroEquipServer.getInstance()

/** Gives a piece its next star, for copies of it. */
export class HeroEquipForgeStarControl extends PanelControl<UI_ViewHeroEquipForgeStar> {
  static readonly getInstance = single(
    () => new HeroEquipForgeStarControl(UI_ViewHeroEquipForgeStar, equipScenes.forge),
  )

  declare private m_curEquip: VOHeroEquip
  private copies: readonly VOHeroEquip[] = []

  openEquipForgeStarPage(piece: VOHeroEquip): void {
    this.m_curEquip = piece
    this.copies = []
    if (nextStarOf(piece)) this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_forge.onClick(this, () => {
      const lacking = this.hasCopies && lackIn(nextStarOf(this.m_curEquip)!.extCost)
      if (this.isReady) server().requestHeroItemEquipForgeStar(this.m_curEquip, this.copies)
      else if (lacking) tellLack(lacking)
      else hint('hero_item_equip_forge_star_cost_not_enough')
    })
  }

  override updateOnShow(): void {
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.hear(server(), 'FORGED', this.goOn)
  }

  protected override draw(): void {
    const { view, m_curEquip: piece } = this
    const next = nextStarOf(piece)
    if (!next) return
    showSummary(view.m_item_summary, piece)
    showStars(view.m_list_star, Stars.getItemEquipForgeMaxStarLevel(piece.id), piece.starLevel)
    view.m_list_lv_info.fill(starLines(piece, next.star), showAttribute)
    view.m_list_forge.fill([next.equipCost[0], ...next.extCost], (row, cost) => this.drawCost(row, cost))
    view.c_show_btn.pageIf('ready', this.isReady)
  }

  private drawCost(
    { m_equip: cell, m_pro_bar: bar }: UI_ItemListEquipForge,
    { dropID, dropNum }: Drop,
  ): void {
    const item = VOItemFactory.createItemDataBy(dropID, false, 1, 0, 0)!
    const isCopy = item instanceof VOHeroEquip
    const held = isCopy ? this.copies.length : VOItemControl.getInstance().getCountByStaticId(dropID)
    showListed(cell, item, () => (isCopy ? this.chooseCopies(dropNum) : tapCell(item, cell)))
    cell.m_img_add.visible = isCopy && held < dropNum
    showProgress(bar, Math.min(held, dropNum), dropNum)
  }

  private get hasCopies(): boolean {
    const next = nextStarOf(this.m_curEquip)
    return !!next && this.copies.length >= next.equipCost[0].dropNum
  }

  private get isReady(): boolean {
    return this.hasCopies && nextStarOf(this.m_curEquip)!.extCost.every(holds)
  }

  private chooseCopies(needed: number): void {
    this.choose([])
    HeroEquipForgeListControl.getInstance().openHeroItemEquipChoosePage(this.m_curEquip, needed, copies =>
      this.choose(copies),
    )
  }

  private choose(copies: readonly VOHeroEquip[]): void {
    this.copies = copies
    this.redraw()
  }

  private goOn(): void {
    this.choose([])
    if (!nextStarOf(this.m_curEquip)) this.hideScene()
  }
}
