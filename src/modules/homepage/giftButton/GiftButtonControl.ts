import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ItemAreaButton, UI_ItemGiftHeading, UI_ViewGiftButton } from '@/guicode/viewuicode/game_homepage'
import { fitToList } from '@/modules/panels/fitToList'
import { spareHeight } from '@/modules/panels/fitToScreen'
import type { ButtonAreaTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { AreaButtonsControl } from '../areabtn/AreaButtonsControl'
import { homeScenes } from '../scenes'
import { VoGiftButtonControl } from './vos/VoGiftButtonControl'

/** The most that fits the shortest screen. */
const MOST_HEIGHT = 1020
/** Two lines are seen at a glance. */
const NEEDS_HEADINGS = 10
/** Of an entrance without a clock below its name, `showType` 1. */
const CLOCKLESS_HEIGHT = 84
/** Events that come and go have a column of their own on the home page. */
const EVENTS_AREA = 6

const KINDS = ['gifts_perks', 'gifts_events', 'gifts_offers'] as const
type Heading = (typeof KINDS)[number]
type Row = ButtonAreaTableData | Heading

const kindOf = ({ trial, showType, btnArea }: ButtonAreaTableData): Heading =>
  trial ? 'gifts_offers' : showType || btnArea === EVENTS_AREA ? 'gifts_events' : 'gifts_perks'

/** The gift panel: entrances for which the home page has no room, by their kind. */
export class GiftButtonControl extends PanelControl<UI_ViewGiftButton> {
  static readonly getInstance = single(() => new GiftButtonControl(UI_ViewGiftButton, homeScenes.gifts))

  private isDrawn = false

  override updateOnShow(): void {
    this.isDrawn = false
    this.watch(AreaButtonsControl.getInstance(), 'SECOND_CHANGE')
  }

  protected override draw(): void {
    const entrances = VoGiftButtonControl.getInstance().getSecondBtnData()
    const rows = inKinds(entrances)
    const { m_list_btn: list } = this.view
    const before: readonly Row[] = list.dataSource ?? []
    if (!rows.length) return void this.hideScene()
    // Rows stay as they are if they can: a finger may be on one.
    if (this.isDrawn && rows.length === before.length && rows.every((row, at) => row === before[at])) return
    this.isDrawn = true
    // Only rows in view are measured.
    this.view.height = MOST_HEIGHT + spareHeight()
    list.fillMixed(
      rows,
      row => (typeof row === 'string' ? UI_ItemGiftHeading : UI_ItemAreaButton).url,
      (item, row) => this.showRow(item as UI_ItemGiftHeading | UI_ItemAreaButton, row),
    )
    fitToList(this.view, list, MOST_HEIGHT)
  }

  private showRow(item: UI_ItemGiftHeading | UI_ItemAreaButton, row: Row): void {
    if (item instanceof UI_ItemGiftHeading) {
      item.m_txt_title.text = word(row as Heading)
      return
    }
    const areas = AreaButtonsControl.getInstance()
    const { id, showType } = row as ButtonAreaTableData
    // The panel stays open below, so that whoever comes back sees what else waits.
    areas.renderButton(item.m_btn, areas.getVOButtonArea(id))
    item.height = showType === 1 ? item.designHeight : CLOCKLESS_HEIGHT
  }
}

function inKinds(entrances: readonly ButtonAreaTableData[]): Row[] {
  if (entrances.length <= NEEDS_HEADINGS) return [...entrances]
  return KINDS.flatMap((kind): Row[] => {
    const members = entrances.filter(row => kindOf(row) === kind)
    return members.length ? [kind, ...members] : []
  })
}
