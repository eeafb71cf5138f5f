import { TalkingDataControl } from '@/modules/talkingData/TalkingDataControl'

/** Tells the host's statistics, as the event of this row, how many whole seconds a loading took. */
export function reportLoadTime(eventRow: number, ms: number): void {
  TalkingDataControl.getInstance().sendRow(eventRow, [Math.floor(ms / 1000)])
}
