import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { setting } from '@/modules/utils/setting'
import { TalkingDataEventTableData } from '@/staticdata/player'
import { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { TalkingEvent } from './TalkingEvent'

/** Events for the host's statistics. A row names the event and its values; code only says what they are. */
export class TalkingDataControl {
  static readonly getInstance = single(() => new TalkingDataControl())

  sendTalkingData(eventId: string, label: string, map: object): void {
    PlatformSdkControl.getInstance().tdAppEvent(eventId, label, map)
  }

  /** The values go under the row's names, by their position. Without the row nothing is sent. */
  sendRow(id: number, values: readonly unknown[], more: { label?: string; map?: object } = {}): void {
    const row = TalkingDataEventTableData.getData(id)
    if (!row) return
    const named = Object.fromEntries(row.mapKv.slice(0, values.length).map((name, at) => [name, values[at]]))
    this.sendTalkingData(row.eventId, more.label ?? row.label, { ...named, ...more.map })
  }

  sendTalkingDataByAd(id: number): void {
    this.sendRow(id, this.role)
  }

  sendTalkingDataByAdError(id: number, error: string): void {
    this.sendRow(id, [...this.role, error])
  }

  sendTalkingDataByCoin(id: number, amount: number, left: number): void {
    this.sendRow(id, [...this.role, amount, left])
  }

  /** Each hero's id and name, after `extra` if that is given. */
  sendTalkingDataByBattle(id: number, heroes: readonly VOItemHero[], extra = -1): void {
    const named = heroes.map(hero => [hero.id, hero.getName()])
    this.sendRow(id, [...this.role, ...(extra === -1 ? [] : [extra]), ...named])
  }

  private get role(): unknown[] {
    const { playName, strId, score, maxScore } = MeControl.getInstance().voRole
    return [playName, strId, score, maxScore]
  }

  /** A step on a newcomer's way, under the label of this row. Only mini-game hosts hear of it. */
  sendTalingDataByGuide(id: number): void {
    const label = TalkingDataEventTableData.getData(id)?.label
    if (label && PageGlobals.isWeChatGame())
      this.sendRow(TalkingEvent.guide, [0, PageGlobals.get__platform()], { label })
  }

  /** The tutorial has recorded a step of the guide in this row. */
  reportGuide(rowId: number): void {
    const limit = setting('guide_talkingData_limit')
    if (rowId <= limit) this.sendTalingDataByGuide(TalkingEvent.firstGuide + rowId)
  }

  reportNewRole(): void {
    const { playName, roleId, roleCreatTime } = MeControl.getInstance().voRole
    const values = [playName, Int64.NumberToShowID(roleId), 0, PageGlobals.get__platform(), 0]
    if (PageGlobals.isWeChatGame() || browser.isConchApp || PageGlobals.isFbGame())
      this.sendRow(TalkingEvent.roleCreated, values, { map: { roleCreatTime } })
    this.sendTalingDataByGuide(TalkingEvent.firstGuide)
  }
}
