import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ItemAreaButton, UI_ItemGiftHeading, UI_ViewGiftButton } from '@/guicode/viewuicode/game_homepage'
import type { ButtonAreaTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { AreaButtonsControl } from '../areabtn/AreaButtonsControl'
import { homeScenes } from '../scenes'
import { VoGiftButtonControl } from './vos/VoGiftButtonControl'

const PER_LINE = 5
const LINE_HEIGHT = 116
const HEADING_HEIGHT = 50
/** Of the list: what the panel is made for, and the most that fits the screen. */
const LEAST_HEIGHT = 2 * LINE_HEIGHT
const MOST_HEIGHT = 854
/** Fewer are seen at a glance. */
const NEEDS_HEADINGS = 2 * PER_LINE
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

  override initOnceWhenOnShow(): void {
    AreaButtonsControl.getIntance().on(AreaButtonsControl.SECOND_CHANGE, this, this.updateData)
  }

  override updateOnShow(): void {
    this.isDrawn = false
    this.updateData()
  }

  updateData(): void {
    if (!this.isOnStage) return
    const entrances = VoGiftButtonControl.getInstance().getSecondBtnData()
    const rows = inKinds(entrances)
    const { m_list_btn: list } = this.view
    const before: readonly Row[] = list.dataSource ?? []
    if (!rows.length) this.hideScene()
    // Rows stay as they are if they can: a finger may be on one.
    if (this.isDrawn && rows.length === before.length && rows.every((row, at) => row === before[at])) return
    this.isDrawn = true
    this.makeRoom(rows)
    list.fillMixed(
      rows,
      row => (typeof row === 'string' ? UI_ItemGiftHeading : UI_ItemAreaButton).url,
      (item, row) => this.showRow(item as UI_ItemGiftHeading | UI_ItemAreaButton, row),
    )
  }

  private showRow(item: UI_ItemGiftHeading | UI_ItemAreaButton, row: Row): void {
    const areas = AreaButtonsControl.getIntance()
    if (item instanceof UI_ItemGiftHeading) item.m_txt_title.text = word(row as Heading)
    else
      areas.renderButton(item.m_btn, areas.getVOButtonArea((row as ButtonAreaTableData).id), () =>
        this.hideScene(),
      )
  }

  /** The panel grows around its middle. */
  private makeRoom(rows: readonly Row[]): void {
    const { view } = this
    const room = Math.min(Math.max(heightOf(rows), LEAST_HEIGHT), MOST_HEIGHT)
    const height = view.designHeight + room - LEAST_HEIGHT
    view.y -= (height - view.height) / 2
    view.height = height
  }
}

function inKinds(entrances: readonly ButtonAreaTableData[]): Row[] {
  if (entrances.length <= NEEDS_HEADINGS) return [...entrances]
  return KINDS.flatMap((kind): Row[] => {
    const members = entrances.filter(row => kindOf(row) === kind)
    return members.length ? [kind, ...members] : []
  })
}

function heightOf(rows: readonly Row[]): number {
  const headings = rows.filter(row => typeof row === 'string')
  const groups = headings.length
    ? headings.map(kind => rows.filter(row => typeof row !== 'string' && kindOf(row) === kind))
    : [rows]
  const lines = groups.reduce((sum, group) => sum + Math.ceil(group.length / PER_LINE), 0)
  return lines * LINE_HEIGHT + headings.length * HEADING_HEIGHT
}
