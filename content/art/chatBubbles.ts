import type { Picture } from '#views'
import type { Bubble } from '../chat'
import { theme } from '../theme'
import { place } from './icons'
import { inset, lighter, picture, rect } from './svg'

const { colours, tints } = theme

function body({ tint }: Bubble, box: Parameters<typeof rect>[0]): string {
  const [edge, paper] = tint ? [tints[tint][1], lighter(tints[tint][0], 0.72)] : [colours.line, colours.white]
  return rect(box, colours.night) + rect(inset(box, 2), edge) + rect(inset(box, 5), paper)
}

/** The ground of a chat line; it stretches with the text. */
export const chatBubble = (bubble: Bubble): Picture =>
  picture(
    `chat-bubble-${bubble.id}`,
    52,
    52,
    body(bubble, { x: 0, y: 0, width: 52, height: 52, radius: 22 }),
    [24, 24, 24, 24],
  )

/** The bubble as an item. */
export function chatBubbleIcon(bubble: Bubble): Picture {
  const dots = [42, 64, 86].map(x => `<circle cx="${x}" cy="70" r="6" fill="${colours.inkSoft}"/>`).join('')
  const ornament = bubble.ornament ? place(bubble.ornament, 80, 8, 46) : ''
  const ground = body(bubble, { x: 6, y: 32, width: 116, height: 76, radius: 28 })
  return picture(`chat-bubble-icon-${bubble.id}`, 128, 128, ground + dots + ornament)
}
