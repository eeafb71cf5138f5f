import type { FarmCropTableData } from '@/staticdata/minigames'

// How a crop is sped up, for client and server alike.

const LEGEND = 4
const BY_VIDEO = 1
/** A shorter wait counts as this long. */
const LEAST_SECONDS = 600

export const isSpedUpByVideo = ({ notFast, type }: FarmCropTableData): boolean => notFast && type === BY_VIDEO

export const mayShareToSpeedUp = (quality: number, secondsLeft: number, freeTime: number): boolean =>
  quality !== LEGEND && Math.max(secondsLeft, LEAST_SECONDS) <= freeTime

export const diamondsToSpeedUp = (secondsLeft: number, unitTime: number): number =>
  Math.ceil(Math.max(secondsLeft, LEAST_SECONDS) / unitTime)
