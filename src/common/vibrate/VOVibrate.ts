import { XMLControl } from '@/common/configs/XMLControl'
import { ConfigConsts } from '@/globals/ConfigConsts'

/** How something shakes. Lengths in points. */
export interface VOVibrate {
  /** A quarter of the time, in milliseconds, in which the swing shrinks to its `scales`-th part. */
  readonly interval: number
  readonly scales: number
  readonly xMove: number
  readonly yMove: number
  /** Cycles, and milliseconds for each. Whoever starts the shake sets both. */
  readonly count: number
  readonly time: number
}

export type VibrateEntry = Readonly<Record<number, Omit<VOVibrate, 'count' | 'time'>>>

/** The shake that the configuration has under an id. */
export function getVOVibrate(id: number): VibrateEntry[number] | undefined {
  const entry: VibrateEntry | undefined = XMLControl.getInstance().getResXMLObj(ConfigConsts.xml_vibrate)
  return entry?.[id]
}
