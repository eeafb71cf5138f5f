import type { Pictures } from '../../tools/building/pictures'
import { intoShade } from '../art/backgrounds'
import { gradeBadge } from '../art/badges'
import { icon, place } from '../art/icons'
import { gradient, picture } from '../art/svg'
import { cardPicture } from '../gameEvent'
import { leagueFaces, leagueGround, leagueSign, tierBadge, tiers } from '../leagues'
import { modeCard } from '../modeCards'

const SIZE = 240

function largeBadge(colour: string, sign: string) {
  const { key, svg, width } = gradeBadge(colour, sign, 0)
  const body = svg.slice(svg.indexOf('>') + 1, svg.lastIndexOf('<'))
  return picture(`large-${key}`, SIZE, SIZE, `<g transform="scale(${SIZE / width})">${body}</g>`)
}

/** The ground of a league's pages: its colour, and its sign here and there. */
function groundOf({ sign, colour }: (typeof leagueFaces)[number]) {
  const [width, height, size] = [320, 693, 64]
  const signs = Array.from({ length: 5 }, (_, line) =>
    [0, 1].map(at => place(sign, 30 + at * 150 + (line % 2) * 75, 70 + line * 130, size)),
  )
  const body = [
    `<defs>${gradient('ground', ...intoShade(colour))}</defs>`,
    `<rect width="${width}" height="${height}" fill="url(#ground)"/>`,
    `<g opacity=".07">${signs.flat().join('')}</g>`,
  ]
  return picture(`league-ground-${sign}`, width, height, body.join(''))
}

export default Object.fromEntries([
  [
    cardPicture('king'),
    () => modeCard({ colour: '#8f45e0', host: 'king', picture: 'trophy', motif: ['star', 'fleur-de-lis'] }),
  ],
  ...tiers.map(({ colour, sign }, at) => [tierBadge(at + 1), () => largeBadge(colour, sign)]),
  ...[...leagueFaces.map(({ sign }) => sign), 'wrapped-gift'].map(sign => [
    leagueSign(sign),
    () => icon(sign, 128),
  ]),
  ...leagueFaces.map(face => [leagueGround(face.sign), () => groundOf(face)]),
]) satisfies Pictures
