import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemClosetWindow, UI_ViewRoleClosetPreview } from '@/guicode/viewuicode/game_role_closet'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { ItemFashionTableDataUtils as fashions } from '@/modules/utils/fashion'
import type { ItemFashionTableData } from '@/staticdata/fashion'
import { single } from '@/utils/single'
import { showFilter, showStage } from '../closetCells'
import { dress } from '../dress'
import { RoleEquipmentInfoControl } from '../panel_roleCloset/RoleEquipmentInfoControl'
import { closetScenes } from '../scenes'
import { positionOf, VORoleClosetControl } from '../vos/VORoleClosetControl'

type Place = readonly [x: number, y: number, scale: number]

/** The middle of a figure, and of each piece that it wears. None cuts through the face. */
const WHOLE: Place = [70, 89, 0.87]
const PLACES: Readonly<Record<number, Place>> = {
  1: [70, 44, 1.75],
  2: [70, 70, 1.9],
  3: [70, 136, 2.3],
  4: [70, 150, 2.3],
  5: [100, 136, 2.3],
  6: [30, 140, 2.3],
}

function lookAt(frame: UI_ItemClosetWindow, [x, y, scale]: Place): void {
  const { m_item_role: figure, width, height } = frame
  figure
    .pivot(0)
    .scale(scale)
    .setXY(width / 2 - scale * x, height / 2 - scale * y)
}

/** A suit, or a single piece. */
interface Look {
  readonly name: string
  readonly pieces: readonly RealItem[]
}

const itemsOf = (rows: readonly ItemFashionTableData[]): RealItem[] =>
  rows.flatMap(
    ({ id }) => VOItemControl.getInstance().getItemByStaticId(id) ?? VOItemFactory.createItemDataBy(id) ?? [],
  )

const suits = (): Look[] =>
  fashions.fashionSuit
    .toSorted((a, b) => b.order - a.order)
    .map(({ id, suitName }) => ({
      name: word(suitName),
      pieces: itemsOf(fashions.fashionMap.getObj(id)?.values ?? []),
    }))

const singles = (position: number): Look[] =>
  itemsOf(fashions.allSingleFashion.filter(row => !position || row.position === position)).map(piece => ({
    name: piece.getName(),
    pieces: [piece],
  }))

/** All suits and single pieces of the game, to try on. */
export class RoleClosetPreviewControl extends PanelControl<UI_ViewRoleClosetPreview> {
  static readonly getInstance = single(
    () => new RoleClosetPreviewControl(UI_ViewRoleClosetPreview, closetScenes.preview),
  )

  declare private tabs: Tabs<'suits' | 'singles'>
  private m_list_idx = 0
  private m_type_idx = 0

  override initOnceWhenOnShow(): void {
    const { view } = this
    const opened = (): void => {
      this.m_list_idx = this.m_type_idx = 0
    }
    this.tabs = new Tabs(
      this,
      { suits: { title: 'closet_tab_suits', opened }, singles: { title: 'closet_tab_singles', opened } },
      { list: view.m_list_tab, pages: view.c_page, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    this.tabs.open('suits')
  }

  protected override draw(): void {
    const { view } = this
    const looks = this.tabs.current === 'suits' ? suits() : singles(this.m_type_idx)
    const { name, pieces } = looks[this.m_list_idx] ?? { name: '', pieces: [] }
    view.m_item_stage.m_txt_name.text = name
    showStage(
      view.m_item_stage,
      position => pieces.find(piece => positionOf(piece) === position),
      (_, piece) => piece && RoleEquipmentInfoControl.getInstance().showScene(piece, true),
      true,
    )
    view.m_progress.max = pieces.length || 1
    view.m_progress.value = pieces.filter(({ isMe }) => isMe).length
    showFilter(view.m_list_choose, this.m_type_idx, position => this.show(position, 0))
    view.c_null.pageIf('none', !looks.length)
    view.m_list_suit.fill(looks, (card, look) => {
      card.m_txt_name.text = look.name
      card.c_full.pageIf(
        'all owned',
        look.pieces.every(({ isMe }) => isMe),
      )
      const pieceAt = (position: number) => look.pieces.find(piece => positionOf(piece) === position)
      const { m_item_window: frame } = card
      dress(frame.m_item_role, VORoleClosetControl.getInstance().dressedIn(pieceAt))
      lookAt(frame, this.tabs.current === 'suits' ? WHOLE : PLACES[positionOf(look.pieces[0])])
      card.setClick(card, () => this.show(this.m_type_idx, looks.indexOf(look)))
    })
    standBelow(view.m_host, view.m_list_suit)
    view.m_list_suit.selectedIndex = this.m_list_idx
    view.m_list_suit.openAt(this.m_list_idx, false, name)
  }

  private show(position: number, row: number): void {
    this.m_type_idx = position
    this.m_list_idx = row
    this.redraw()
  }
}
