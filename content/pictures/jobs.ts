import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { Job, jobIcon } from '../heroes'

const signs: Record<keyof typeof Job, string> = {
  warrior: 'crossed-swords',
  mage: 'crystal-ball',
  archer: 'bow-and-arrow',
  support: 'shield',
}

/** From the first job on. */
export const jobSigns = Object.keys(Job).map(name => signs[name as keyof typeof Job])

export default Object.fromEntries(
  Object.entries(Job).map(([name, job]) => [jobIcon(job), () => icon(signs[name as keyof typeof Job], 48)]),
) satisfies Pictures
