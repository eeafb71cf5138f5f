import { VOPlistControl } from '@/common/plist/VOPlistControl'
import { CSVAnimationData } from '@/staticdata/looks'

const known = new WeakMap<CSVAnimationData, number>()

/** Milliseconds that a frame animation takes, by the configuration and not by the display; 0 if there is none. */
export function animationTime(animationId: number): number {
  const row = animationId ? CSVAnimationData.getData(animationId) : undefined
  if (!row) return 0
  let ms = known.get(row)
  if (ms === undefined) {
    const film = VOPlistControl.getInstance()
      .getVOPlist(row.animationXml)
      .getVOPlistAnimation(row.animationName)
    ms = Math.round((film?.totalDelay ?? 0) * 1000)
    known.set(row, ms)
  }
  return ms
}
