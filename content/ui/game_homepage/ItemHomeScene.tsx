import { type AutoTransition, component, type Step } from '#views'
import { rays } from '../../art/backgrounds'
import { birds, castle, castlePoles, cloud, homeLawn, homeSky, landscape, pennant } from '../../art/homeland'
import { theme } from '../../theme'
import { ItemHomeFigure } from './ItemHomeFigure'

const CASTLE = { left: 120, top: 14 }
const wind = Array.from({ length: 8 }, (_, i) => pennant(i / 8))
const wingBeat = Array.from({ length: 6 }, (_, i) => birds(i / 6))

/** Where the feet stand, and how large the hero is there. */
type Stand = readonly [x: number, y: number, scale: number]

/** From the back to the front. Huddled, the heroes fit between the entrances. */
const stands: { place: number; spread: Stand; huddled: Stand }[] = [
  { place: 0, spread: [86, 484, 1.3], huddled: [142, 428, 1.12] },
  { place: 4, spread: [554, 484, 1.3], huddled: [498, 428, 1.12] },
  { place: 1, spread: [196, 510, 1.42], huddled: [218, 514, 1.2] },
  { place: 3, spread: [444, 510, 1.42], huddled: [430, 514, 1.2] },
  { place: 2, spread: [320, 530, 1.55], huddled: [320, 538, 1.35] },
]

const cornerOf = ([x, y, scale]: Stand) => ({ left: x - 38, top: y - 52 - 44 * scale })

function figure({ place, spread, huddled }: (typeof stands)[number]) {
  const [from, to] = [spread, huddled].map(cornerOf)
  return (
    <ItemHomeFigure
      name={`figure_${place}`}
      {...from}
      scale={spread[2]}
      on={{ team: { huddled: { move: [to.left - from.left, to.top - from.top], scale: huddled[2] } } }}
    />
  )
}

const clouds = [
  { left: 30, top: 40, width: 170, seconds: 110 },
  { left: 440, top: 84, width: 140, seconds: 140 },
  { left: 370, top: -4, width: 110, seconds: 170 },
]

/** Nothing moves while another page is open. */
const endless = (...steps: Step[]): AutoTransition => ({ auto: -1, page: ['life', 'alive'], steps })

/** Leaves the screen on the right and comes back from the left. */
function drift(child: string, { left, width, seconds }: (typeof clouds)[number]): AutoTransition {
  const msPerPoint = (seconds * 1000) / (640 + width)
  const at = Math.round((640 - left) * msPerPoint)
  return endless(
    { child, property: 'move', ms: at, from: [0, 0], to: [640 - left, 0] },
    { child, property: 'move', at, ms: seconds * 1000 - at, from: [-left - width, 0], to: [0, 0] },
  )
}

/** The castle with the heroes of the line-up before it. Sky and lawn reach as far as the highest screen. */
export const ItemHomeScene = component(
  {
    width: 640,
    height: 546,
    controllers: { life: ['still', 'alive'], team: ['spread', 'huddled'] },
    transitions: {
      ...Object.fromEntries(clouds.map((one, i) => [`wind_${i}`, drift(`cloud_${i}`, one)])),
      sun: endless({ child: 'rays', property: 'rotation', ms: 9000, from: [0], to: [22.5] }),
      flight: endless(
        { child: 'birds', property: 'move', ms: 6000, from: [0, 0], to: [-380, -50] },
        { child: 'birds', property: 'move', at: 6000, ms: 6000, to: [-760, -20] },
        { child: 'birds', property: 'move', at: 12_000, ms: 9000, to: [-760, -20] },
      ),
    },
  },
  <>
    <image left={0} right={0} top={-420} height={760} src={homeSky()} />
    <image
      name="rays"
      center="x"
      top={-280}
      width={960}
      height={960}
      src={rays(theme.colours.white, 200)}
      alpha={0.8}
    />
    {clouds.map(({ left, top, width }, i) => (
      <image
        name={`cloud_${i}`}
        src={cloud()}
        left={left}
        top={top}
        width={width}
        height={width * 0.46}
        alpha={0.92}
      />
    ))}
    <movieclip name="birds" frames={wingBeat} ms={110} left={650} top={110} />
    <image left={0} right={0} top={588} height={800} src={homeLawn()} />
    <image left={0} top={130} src={landscape()} />
    <image {...CASTLE} src={castle()} />
    {castlePoles.map(([x, y]) => (
      <movieclip frames={wind} ms={110} left={CASTLE.left + x + 1} top={CASTLE.top + y - 2} />
    ))}
    {stands.map(figure)}
  </>,
)
