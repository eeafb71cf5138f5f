import { theme } from '../theme'
import { darker, gradient, lighter } from './svg'

function outline(corners: number, radius: number, down = 0): string {
  // A triangle stands on its tip and is wider, so that its sign has room.
  const [reach, middle, turn] = corners === 3 ? [radius * 1.14, 48, Math.PI] : [radius, 62, 0]
  return Array.from({ length: corners }, (_, at) => {
    const angle = turn + (2 * Math.PI * at) / corners
    return `${(64 + reach * Math.sin(angle)).toFixed(1)},${(middle + down - reach * Math.cos(angle)).toFixed(1)}`
  }).join(' ')
}

/** A stone in the shape of its part, 128 wide and high. */
export function cutStone(corners: number, colour: string, edge: string = theme.colours.night): string {
  const stroke = `stroke="${edge}" stroke-width="7" stroke-linejoin="round"`
  return [
    `<defs>${gradient('face', lighter(colour, 0.5), colour)}</defs>`,
    `<polygon points="${outline(corners, 55, 3)}" fill="${darker(colour, 0.3)}" ${stroke}/>`,
    `<polygon points="${outline(corners, 45, 1)}" fill="url(#face)"/>`,
  ].join('')
}
