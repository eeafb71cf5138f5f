import type { Pictures } from '../../tools/pictures'
import { gradeBadge } from '../art/badges'
import { icon } from '../art/icons'
import { picture } from '../art/svg'
import { cardPicture } from '../gameEvent'
import { formSigns, leagueSign, tierBadge, tiers } from '../leagues'
import { modeCard } from '../modeCards'

const SIZE = 240

function largeBadge(colour: string, sign: string) {
  const { key, svg, width } = gradeBadge(colour, sign, 0)
  const body = svg.slice(svg.indexOf('>') + 1, svg.lastIndexOf('<'))
  return picture(`large-${key}`, SIZE, SIZE, `<g transform="scale(${SIZE / width})">${body}</g>`)
}

export default Object.fromEntries([
  [
    cardPicture('king'),
    () => modeCard({ colour: '#8f45e0', picture: 'crown', motif: ['star', 'fleur-de-lis'] }),
  ],
  ...tiers.map(({ colour, sign }, at) => [tierBadge(at + 1), () => largeBadge(colour, sign)]),
  ...[...formSigns, 'wrapped-gift'].map(sign => [leagueSign(sign), () => icon(sign, 128)]),
]) satisfies Pictures
