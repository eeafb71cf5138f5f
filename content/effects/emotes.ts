import { sheet, type Timing } from '../../tools/effects/effect'
import { emotes } from '../emotes'

const SIDE = 84
const timing: Timing = [12, 0.11]

const byName = <Value>(make: (drawing: string) => Value): Record<string, Value> =>
  Object.fromEntries(Object.entries(emotes).map(([name, [, drawing]]) => [name, make(drawing)]))

/** Each face rocks and bounces twice. */
export default sheet(
  104,
  104,
  async () => {
    const { place } = await import('../art/icons')
    return byName(drawing => (share: number) => {
      const swing = Math.sin(4 * Math.PI * share)
      const face = place(drawing, -SIDE / 2, -SIDE / 2, SIDE)
      return `<g transform="rotate(${10 * swing}) scale(${1 + 0.08 * Math.abs(swing)})">${face}</g>`
    })
  },
  byName(() => timing),
)
