import { TalkingDataEventTableData } from '@/staticdata/player'
import { PlatformSdkControl } from './PlatformSdkControl'

/** Tells the host's statistics, as the event of this row, how many whole seconds a loading took. */
export function reportLoadTime(eventRow: number, ms: number): void {
  const row = TalkingDataEventTableData.getData(eventRow)
  const seconds = Math.floor(ms / 1000)
  if (row) PlatformSdkControl.getInstance().tdAppEvent(row.eventId, row.label, { [row.mapKv[0]]: seconds })
}
