import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { VOCDTime } from '@/common/cdmgr/VOCDTime'
import { Dispatcher } from '@/engine/Dispatcher'
import { guarded } from '@/engine/report'
import type { UI_ButtonArea } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemAreaButton, UI_ViewAreaButton } from '@/guicode/viewuicode/game_homepage'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { onChanges } from '@/modules/home/changes'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { MeControl } from '@/modules/me_data/MeControl'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { settingText } from '@/modules/utils/setting'
import { ButtonAreaTableData } from '@/staticdata/home'
import { HashMap } from '@/utils/HashMap'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { HomeTurn, homeTurns } from '../panel_homepage/homeTurns'
import { VOButtonArea } from '../vos/VOButtonArea'
import { AreaViews } from './AreaViews'
import type { Entrance } from './Entrance'
import { bindButton, drawButton } from './entranceButton'
import { isHiddenByHost } from './hostFilters'

/** The most entrances of areas 1 to 8, where the settings name none. */
const CAPS = [3, 3, 5, 3, 3, 4, 2, 1]
const REVERSED_AREA = 2
/** Its events stand in the middle of home, above the line-up. */
const MIDDLE_AREA = 3

/** An entrance of the gift panel, or another second-level one, may have come, gone or changed its red point. */
type ButtonsEvent = 'SECOND_CHANGE'

/** The entrances of the home page. Their features say when they are wanted; here is decided whether and where. */
export class AreaButtonsControl extends Dispatcher<ButtonsEvent> {
  static readonly getInstance = single(() => new AreaButtonsControl())

  private readonly entrances = new Map<number, Entrance>()
  private readonly role = perRole(() => ({
    records: new Map<number, VOButtonArea>(),
    /** By area: the entrances that their features want, in their order. */
    wanted: new Map<number, VOButtonArea[]>(),
    second: new HashMap<number, boolean>(),
    /** By area: those for which it has no room. */
    crowdedOut: new Map<number, VOButtonArea[]>(),
  }))
  private caps = CAPS
  private views: AreaViews | undefined

  constructor() {
    super()
    homeTurns.add(HomeTurn.entrances, () => this.callingInMiddle)
    GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', this, () => {
      GameCDControl.getInstance().offAllCaller(this)
      this.updateAllButtons()
    })
  }

  /** The second-level entrances that are wanted. */
  get m_secondMap(): HashMap<number, boolean> {
    return this.role.second
  }

  /** The entrances that may show but find their area full. The gift panel takes them in. */
  get crowdedOut(): VOButtonArea[] {
    return [...this.role.crowdedOut.values()].flat()
  }

  // --- for features ---

  /** `id` is one of `EntranceId`. */
  add(id: number, entrance: Entrance): void {
    const { prizes, wanted } = entrance
    this.entrances.set(id, entrance)
    if (prizes)
      prizePlaces.push({
        prizes: () => (wanted?.() === false ? [] : prizes()),
        open: () => entrance.open(this.getVOButtonArea(id)),
      })
    onChanges(entrance.changes, () => this.updateEntrance(id))
  }

  showOrHideButtonArea(id: number, show: boolean, leftSecond = 0, canFetch = false, clientType = 0): void {
    const row = ButtonAreaTableData.getData(id)
    if (!row) return
    if (!this.entrances.has(id)) {
      LogUtils.error('Nobody has added the entrance', id)
      return
    }
    const record = this.getVOButtonArea(id)
    Object.assign(record, {
      m_leftSecond: leftSecond,
      m_canFetchFlag: canFetch,
      m_clientActivityType: clientType,
    })
    if (show && leftSecond > 0) GameCDControl.getInstance().update(this.cdTypeOf(id), leftSecond)
    this.wish(row, show)
    this.askLook(record)
    if (!row.secondBtn) this.updateButtonsByType(row.btnArea)
  }

  /** Asks the feature again whether its entrance is wanted, and how it stands. */
  updateEntrance(id: number): void {
    const row = ButtonAreaTableData.getData(id)
    if (!row) return
    this.askWanted(row)
    this.updateRedPoint(id)
    if (!row.secondBtn) this.updateButtonsByType(row.btnArea)
  }

  updateRedPoint(id: number): void {
    const record = this.role.records.get(id)
    if (!record?.m_buttonAreaTableData) return
    this.askLook(record)
    if (record.m_buttonAreaTableData.secondBtn || this.crowdedOut.includes(record))
      this.event('SECOND_CHANGE')
  }

  getVOButtonArea(id: number): VOButtonArea {
    const { records } = this.role
    if (!records.has(id)) records.set(id, new VOButtonArea(id))
    return records.get(id)!
  }

  getButtonVisible(id: number): boolean {
    return this.getVOButtonArea(id).m_isShow
  }

  /** The row that shows an entrance, while the page is open; flying ones have none. */
  getButtonAreaItem({ id, btnArea }: ButtonAreaTableData): UI_ItemAreaButton | undefined {
    return this.views?.item(btnArea, id)
  }

  // --- for the page, and panels with entrances ---

  initOnceWhenOnShow(view: UI_ViewAreaButton): void {
    const caps = settingText('button_area_limit_num').split(',')
    this.caps = CAPS.map((cap, at) => (caps[at] ? Number.parseInt(caps[at], 10) : cap))
    this.views = new AreaViews(view, (button, record) => this.renderButton(button, record))
  }

  updateOnHide(): void {
    this.views?.rest()
  }

  /** Asks all features again. Second-level ones come first: the entrances that lead to them depend on them. */
  updateData(): void {
    const rows = [...this.entrances.keys()].flatMap(id => ButtonAreaTableData.getData(id) ?? [])
    for (const row of rows.sort((a, b) => b.secondBtn - a.secondBtn)) {
      this.askWanted(row)
      this.askLook(this.getVOButtonArea(row.id))
    }
    this.updateAllButtons()
    this.event('SECOND_CHANGE')
  }

  renderButton(button: UI_ButtonArea, record: VOButtonArea): void {
    bindButton(button, record, this.entrances.get(record.m_id)!)
    this.draw(record)
  }

  updateAllButtons(): void {
    for (let area = 1; area <= CAPS.length; area++) this.updateButtonsByType(area)
  }

  /** The cap cuts before anything is filtered: an entrance that may not show still takes its place. */
  updateButtonsByType(area: number): void {
    if (!this.views) return
    const wanted = this.role.wanted.get(area) ?? []
    for (const [at, record] of wanted.entries())
      record.m_isShow = at < this.caps[area - 1] && isAllowed(record.m_buttonAreaTableData)
    const shown = wanted.filter(record => record.m_isShow)
    this.views.show(area, area === REVERSED_AREA ? shown.reverse() : shown)
    if (area === MIDDLE_AREA) {
      for (const record of shown) this.draw(record)
      homeTurns.passOn()
    }
    this.crowdOut(area, wanted.slice(this.caps[area - 1]))
  }

  private crowdOut(area: number, beyondCap: readonly VOButtonArea[]): void {
    const before = this.role.crowdedOut.get(area) ?? []
    const now = beyondCap.filter(record => isAllowed(record.m_buttonAreaTableData))
    if (now.length === before.length && now.every((record, at) => record === before[at])) return
    this.role.crowdedOut.set(area, now)
    this.event('SECOND_CHANGE')
  }

  // --- wishes and looks ---

  /** A feature that fails here leaves the others their entrances. */
  private askWanted(row: ButtonAreaTableData): void {
    const entrance = this.entrances.get(row.id)
    if (entrance?.wanted) guarded(`entrance ${row.id}`, () => this.wish(row, entrance.wanted!()), this, [])
  }

  private askLook(record: VOButtonArea): void {
    const entrance = this.entrances.get(record.m_id)!
    const ask = (): void => {
      // A locked entrance has no red point: the player couldn't follow it.
      record.m_isShowRedPoint =
        !entrance.isLocked?.() && !!(entrance.redPoint?.(record) || entrance.prizes?.().length)
      record.m_isShowEffect = !!entrance.effect?.(record)
      this.draw(record)
    }
    if (this.isWanted(record)) guarded(`entrance ${record.m_id}`, ask, this, [])
  }

  private draw(record: VOButtonArea): void {
    const isInTurn = record.m_isShow && record.m_buttonAreaTableData.btnArea === MIDDLE_AREA
    const isLit = isInTurn ? record === this.callingInMiddle : record.m_isShowRedPoint
    drawButton(record, this.entrances.get(record.m_id)!, isLit)
  }

  private get callingInMiddle(): VOButtonArea | undefined {
    return this.role.wanted.get(MIDDLE_AREA)?.find(record => record.m_isShow && record.m_isShowRedPoint)
  }

  private isWanted(record: VOButtonArea): boolean {
    const { wanted, second } = this.role
    return !!(
      second.getObj(record.m_id) ?? wanted.get(record.m_buttonAreaTableData?.btnArea)?.includes(record)
    )
  }

  private wish(row: ButtonAreaTableData, show: boolean): void {
    const record = this.getVOButtonArea(row.id)
    record.m_buttonAreaTableData = row
    if (show !== this.isWanted(record)) this.list(record, show)
    this.followCountdown(record, show)
  }

  private list(record: VOButtonArea, show: boolean): void {
    const { id, btnArea, secondBtn } = record.m_buttonAreaTableData
    const { wanted, second } = this.role
    record.m_isShow = false
    if (!secondBtn) {
      const others = (wanted.get(btnArea) ?? []).filter(one => one !== record)
      wanted.set(btnArea, show ? [...others, record].sort(recordSort) : others)
    } else if (show) second.putObj(id, true)
    else second.removeAt(id)
  }

  // --- countdowns ---

  private cdTypeOf(id: number): string {
    return this.entrances.get(id)!.countdown?.key() ?? `CD_AREA_BUTTON-${id}`
  }

  private followCountdown(record: VOButtonArea, show: boolean): void {
    const countdowns = GameCDControl.getInstance()
    const isTimed = show && (record.m_leftSecond > 0 || this.entrances.get(record.m_id)!.countdown)
    record.cdType = isTimed ? this.cdTypeOf(record.m_id) : ''
    if (!record.cdType) return
    record.m_leftSecond = countdowns.getLeftSecond(record.cdType)
    countdowns.on(record.cdType, this, this.tick)
  }

  private tick({ cdType, leftSecond }: VOCDTime): void {
    for (const record of this.role.records.values()) {
      if (record.cdType !== cdType) continue
      const entrance = this.entrances.get(record.m_id)!
      record.m_leftSecond = leftSecond
      this.draw(record)
      if (leftSecond > 0) continue
      this.showOrHideButtonArea(record.m_id, false)
      this.updateRedPoint(record.m_id)
      entrance.countdown?.over?.()
    }
  }
}

/** Two that share a place stand as their ids do, whichever feature was there first. */
export const btnSort = (a: ButtonAreaTableData, b: ButtonAreaTableData): number =>
  a.btnAreaIndex - b.btnAreaIndex || a.id - b.id

const recordSort = (a: VOButtonArea, b: VOButtonArea): number =>
  btnSort(a.m_buttonAreaTableData, b.m_buttonAreaTableData)

const isAllowed = (row: ButtonAreaTableData): boolean =>
  !isHiddenByHost(row, 'area') &&
  row.maxScore <= MeControl.getInstance().voRole.maxScore &&
  NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(row.id)
