import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewHeroEquipChange } from '@/guicode/viewuicode/game_hero_equip'
import type { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import { single } from '@/utils/single'
import { showAttribute } from '../../showAttribute'
import type { AttributeLine } from '../../vos/heroAttributes'
import { effectOf, showSummary } from '../equipCells'
import { gainLines } from '../gainLines'
import { equipScenes } from '../scenes'
import { showSuit } from '../showSuit'
import { attributesOfPiece } from '../vos/VoItemHeroEquipControl'
import { VoItemHeroEquipServer } from '../vos/VoItemHeroEquipServer'

const server = () => VoItemHeroEquipServer.getInstance()

/** Compares a worn piece with the one that would take its place. */
export class HeroEquipChangeControl extends PanelControl<UI_ViewHeroEquipChange> {
  static readonly getInstance = single(
    () => new HeroEquipChangeControl(UI_ViewHeroEquipChange, equipScenes.change),
  )

  declare private m_wearEquip: VOHeroEquip
  declare private m_changeEquip: VOHeroEquip

  openItemHeroEquipChangePage(worn: VOHeroEquip, offered: VOHeroEquip): void {
    this.m_wearEquip = worn
    this.m_changeEquip = offered
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_cancel.onClick(this, this.hideScene)
    this.view.m_btn_sure.onClick(this, this.confirm)
  }

  override updateOnShow(): void {
    this.hear(server(), 'WORN', this.hideScene)
  }

  protected override draw(): void {
    const { view, m_wearEquip: worn, m_changeEquip: offered } = this
    showSummary(view.m_item_wear, worn)
    showSummary(view.m_item_change, offered)
    const lines = gainLines(attributesOfPiece(worn), attributesOfPiece(offered))
    view.m_attr_list.fill([...lines, ...this.suitLine()], (row, line) => {
      showAttribute(row, line)
      row.c_trend.pageIf('falls', Number.parseFloat(line.next) < Number.parseFloat(line.value))
    })
    this.drawEffect()
    this.drawSuit()
  }

  /** A piece's effect may outweigh all that the attributes lose, or gain: so it is shown beside them. */
  private drawEffect(): void {
    const { view, m_wearEquip: worn, m_changeEquip: offered } = this
    const piece = worn.id === offered.id ? undefined : [offered, worn].find(effectOf)
    view.c_has_effect.pageIf('effect', piece)
    if (piece) view.m_txt_effect.text = word('panel_named', piece.getName(), effectOf(piece))
  }

  /** How many pieces the wearer has of its own suit, if the change adds or takes one. */
  private suitLine(): AttributeLine[] {
    const { bundleHero: wearer, m_suitTab: left } = this.m_wearEquip
    const gained = this.m_changeEquip.m_suitTab
    const suit = [left, gained].find(one => one && one.specialHero === wearer?.id)
    if (!wearer || !suit || left === gained) return []
    const now = wearer.getContainEquipSuitID(suit)?.length ?? 0
    const [value, next] = [now, now + (suit === gained ? 1 : -1)].map(count =>
      word('common_pieces_num', count),
    )
    return [{ icon: '', name: word(suit.suitName), value, next }]
  }

  /** That of the new piece; or else the wearer's own, as the change would leave it. */
  private drawSuit(): void {
    const { view, m_wearEquip: worn, m_changeEquip: offered } = this
    const { bundleHero: wearer, m_suitTab: left } = worn
    const gained = offered.m_suitTab
    const suit = gained ?? (left?.specialHero === wearer?.id ? left : undefined)
    view.c_has_suit.pageIf('suit', suit)
    if (suit) showSuit(view.m_item_suit, suit, wearer, offered.id, gained ? undefined : worn)
  }

  private confirm(): void {
    const wearer = this.m_wearEquip.bundleHero
    if (wearer) server().requestEquipPosUp(this.m_changeEquip, wearer)
  }
}
