import { sheet, type Timing } from '../../tools/effects/effect'
import { inside } from '../art/svg'
import { type EmoteName, emotes } from '../emotes'

const SIDE = 84
const timing: Timing = [12, 0.11]

const byName = <Value>(make: (name: EmoteName) => Value): Record<string, Value> =>
  Object.fromEntries(Object.keys(emotes).map(name => [name, make(name as EmoteName)]))

/** Each face rocks and bounces twice. */
export default sheet(
  104,
  104,
  async () => {
    const { emote } = await import('../skeletons/emotes')
    return byName(name => {
      const face = inside(emote(name, SIDE), -SIDE / 2, -SIDE / 2)
      return (share: number) => {
        const swing = Math.sin(4 * Math.PI * share)
        return `<g transform="rotate(${10 * swing}) scale(${1 + 0.08 * Math.abs(swing)})">${face}</g>`
      }
    })
  },
  byName(() => timing),
)
