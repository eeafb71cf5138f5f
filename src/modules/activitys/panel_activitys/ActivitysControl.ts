import { onDemand } from '@/common/subloading/onDemand'
import { loader } from '@/engine/Loader'
import { EventType } from '@/modules/activitys/EventType'
import { perRole } from '@/modules/gamestate/perRole'
import { ActivityInfoTableData } from '@/staticdata/activities'
import { single } from '@/utils/single'
import { fetchEventPage, hasGift, hasPage, hasRedPoint, refreshEvents, shownEvent } from '../events'
import { VOActivityControl } from '../vos/VOActivityControl'
import { isHiddenInHub } from './hubHosts'

const MAIN_GROUP = 1
const NEVER_LISTED = EventType.chestRebate

const withPanel = onDemand(() => import('./ActivityHubPanel'))

/** The hub's icons and which of them is chosen. The icons follow from the registry whenever somebody asks. */
export class ActivitysControl {
  static readonly getInstance = single(() => new ActivitysControl())

  private readonly role = perRole(() => ({ group: MAIN_GROUP, chosen: -1 }))

  /** The icons of a group, in their order. */
  icons(group = this.role.group): ActivityInfoTableData[] {
    return VOActivityControl.getInstance()
      .getVOActivitysByActivityInfo()
      .map(entry => ActivityInfoTableData.getData(entry.m_activityClientType)!)
      .filter(row => row.showGroupType === group && row.id !== NEVER_LISTED && !isHiddenInHub(row))
      .filter(({ id }) => hasPage(id) && shownEvent(id))
      .sort((a, b) => a.order - b.order || a.id - b.id)
  }

  /** The client type of the chosen icon; that of the first one when the chosen one is gone, -1 without any. */
  get m_activityType(): number {
    const icons = this.icons()
    return (icons.find(({ id }) => id === this.role.chosen) ?? icons.at(0))?.id ?? -1
  }

  /** Nobody is called to the cards alone, which are always for sale, but for what a card pays today. */
  get hasEvents(): boolean {
    return this.icons(MAIN_GROUP).some(({ id }) => id !== EventType.monthCards || hasGift(id))
  }

  /** For the entrance. An icon that is only new, or asks for a first look, calls nobody here from home. */
  get hasGift(): boolean {
    return this.icons(MAIN_GROUP).some(({ id }) => hasGift(id))
  }

  /** An icon is new, or has its red point. */
  isNews(clientType: number): boolean {
    return VOActivityControl.getInstance().badges.has(clientType) || hasRedPoint(clientType)
  }

  showScene(group = MAIN_GROUP): void {
    this.role.group = group
    withPanel(({ ActivityHubPanel }) => ActivityHubPanel.getInstance().openScene())
  }

  /** With the page on which it opens: else it would stand there empty until that has come. */
  fetchAhead(): void {
    withPanel.whenIdle(({ ActivityHubPanel }) => ActivityHubPanel.getInstance())
    // Finding out which page that is would hold up home's first frame.
    loader.whenIdle(async () => fetchEventPage(this.m_activityType))
  }

  /** Opens the hub on this icon, in its group. */
  quickOpenByActivityType(clientType: number): void {
    this.jumpActivityByFunctionID(clientType)
    this.showScene(ActivityInfoTableData.getData(clientType)?.showGroupType)
  }

  /** Chooses an icon. An open hub turns to its page. */
  jumpActivityByFunctionID(clientType: number): void {
    this.role.chosen = clientType
    VOActivityControl.getInstance().badges.delete(clientType)
    refreshEvents()
  }
}
