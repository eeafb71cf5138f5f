import { MeControl } from '@/modules/me_data/MeControl'
import { all } from '@/modules/utils/shapes'
import { ButtonAreaTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { AreaButtonsControl, btnSort } from '../../areabtn/AreaButtonsControl'
import { isHiddenByHost } from '../../areabtn/hostFilters'

/** `secondBtn` of the gift panel's entrances; those of the anniversary's group n have n + 1. */
const GIFTS = 1

/** The second-level entrances: those that stand in a panel, and not on the home page itself. */
export class VoGiftButtonControl {
  static readonly getInstance = single(() => new VoGiftButtonControl())

  /** All that there may be on this host. */
  get s_btnSecondObj(): ButtonAreaTableData[] {
    const rows = all(ButtonAreaTableData)
    return rows.filter(row => row.secondBtn && !isHiddenByHost(row, 'catalogue')).sort(btnSort)
  }

  /** Those that the player has now. */
  getActivityButtonData(): ButtonAreaTableData[] {
    const { maxScore } = MeControl.getInstance().voRole
    const rows = AreaButtonsControl.getInstance().m_secondMap.keys.flatMap(
      id => ButtonAreaTableData.getData(id) ?? [],
    )
    return rows.filter(row => row.maxScore <= maxScore && !isHiddenByHost(row, 'second')).sort(btnSort)
  }

  /** What the gift panel lists: its own, and those for which the page has no room. */
  getSecondBtnData(): ButtonAreaTableData[] {
    return [
      ...this.getActivityButtonData().filter(row => row.secondBtn === GIFTS),
      ...AreaButtonsControl.getInstance().crowdedOut.map(record => record.m_buttonAreaTableData),
    ]
  }

  getGiftButtonIsOpen(): boolean {
    return this.getSecondBtnData().length > 0
  }

  getAnniEnterButtonIsOpen(group: number): boolean {
    return this.getActivityButtonData().some(row => row.secondBtn === GIFTS + group)
  }

  checkGiftBtnRedPoint(): boolean {
    const areas = AreaButtonsControl.getInstance()
    return this.getSecondBtnData().some(({ id }) => areas.getVOButtonArea(id).m_isShowRedPoint)
  }
}
