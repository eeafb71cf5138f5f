import { type ComponentSource, component, type Picture, type Step } from '#views'
import { castle, homeLawn, landscape } from '../../art/homeland'
import { icon } from '../../art/icons'
import { gradient, picture } from '../../art/svg'
import { heroes } from '../../skeletons/heroes'
import { asMet } from '../../skeletons/portrait'
import { theme } from '../../theme'
import type { WordKey } from '../../words'
import { fadeIn } from './motion'
import { Caption } from './texts'

// The opening story. It all happens before the castle that the player will see at home, in another light each time.

/** `tint`: the colour of that light on the land. */
interface Light {
  readonly sky: readonly [top: string, horizon: string]
  readonly tint?: string
  readonly isWild?: boolean
}
type Thing = readonly [drawing: string, x: number, y: number, size: number]

const DAY: Light = { sky: ['#3f83f0', '#e4f4ff'] }
const EVENING: Light = { sky: ['#27357f', '#ff9f7a'], tint: '#ecb6bc' }
const WILDS: Light = { sky: ['#141c4f', '#8a5fb0'], tint: '#7f78c4', isWild: true }
const DARK: Light = { sky: ['#12092b', '#8a2166'], tint: '#80569a' }
const MAGIC: Light = { sky: ['#131c4d', '#5560d6'], tint: '#6b76d2' }
const DAWN: Light = { sky: ['#ff9a4d', '#fff3c4'], tint: '#ffe6c0' }

/** By picture: its light, and who is in it, by the middle of their feet. */
// biome-ignore format: a picture a line
const STORY = {
  '1_1': [DAY, ['sun-with-face', 530, 220, 140], ['cloud', 120, 240, 170], ['wizard', 130, 745, 200], ['elf', 510, 745, 200], ['king', 320, 815, 240]],
  '1_2': [EVENING, ['crescent-moon', 530, 190, 100], ['sparkles', 120, 220, 90], ['house-with-garden', 80, 690, 150], ['houses', 560, 690, 150], ['penguin', 245, 800, 180], ['rabbit', 400, 800, 180]],
  '1_3': [DARK, ['rift', 320, 330, 320], ['bat', 530, 300, 130], ['bat', 110, 360, 100], ['ghost', 150, 760, 150], ['skull', 500, 775, 160], ['imp', 320, 825, 210]],
  '2_1': [DARK, ['fire', 176, 472, 130], ['fire', 464, 472, 130], ['bat', 110, 230, 100], ['mushroom', 550, 750, 150], ['goblin', 105, 780, 200], ['ogre', 345, 835, 290]],
  '2_2': [WILDS, ['crescent-moon', 510, 200, 100], ['ninja', 140, 780, 220], ['elf', 500, 780, 220], ['fire', 320, 805, 120]],
  '2_3': [MAGIC, ['glowing-star', 110, 250, 90], ['glowing-star', 540, 310, 70], ['beam', 320, 800, 560], ['sparkles', 130, 640, 110], ['sparkles', 510, 700, 110]],
  '3_1': [MAGIC, ['glowing-star', 120, 270, 110], ['glowing-star', 530, 330, 80], ['beam', 320, 800, 560], ['crown', 320, 690, 230]],
  '3_2': [DAWN, ['king', 214, 710, 160], ['princess', 418, 706, 156], ['ninja', 108, 800, 200], ['elf', 540, 806, 196], ['wizard', 320, 840, 220]],
} satisfies Record<string, readonly [Light, ...Thing[]]>

type Scene = keyof typeof STORY

/** Where the mountains' picture begins, from the top of the screen. */
const LAND = 400
/** What stands higher flies. */
const HORIZON = 600

const sky = ([top, horizon]: Light['sky']): Picture =>
  picture(
    `story-${top}`,
    16,
    160,
    `<defs>${gradient('sky', top, horizon)}</defs><rect width="16" height="160" fill="url(#sky)"/>`,
  )

/** A crack in the sky, and the light behind it. */
const RIFT =
  '<defs><radialGradient id="haze"><stop offset="0" stop-color="#e07bff" stop-opacity=".9"/><stop offset="1" stop-color="#a02bff" stop-opacity="0"/></radialGradient></defs>' +
  '<ellipse cx="160" cy="160" rx="120" ry="160" fill="url(#haze)"/>' +
  '<path d="M172 8L204 84L158 126L225 186L186 230L204 312L134 240L155 196L92 140L138 92z" fill="#1b0536" stroke="#ffd0ff" stroke-width="7" stroke-linejoin="round"/>'

/** Light that stands on a circle of signs. */
const BEAM =
  '<defs><linearGradient id="beam" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#ffe27a" stop-opacity="0"/><stop offset=".6" stop-color="#ffe88f" stop-opacity=".3"/><stop offset="1" stop-color="#fff3b8" stop-opacity=".75"/></linearGradient></defs>' +
  '<g fill="none" stroke="#fff6cf"><ellipse cx="160" cy="286" rx="154" ry="32" stroke-width="5"/><ellipse cx="160" cy="286" rx="128" ry="26" stroke-width="9" stroke-dasharray="5 13"/><ellipse cx="160" cy="286" rx="100" ry="20" stroke-width="4"/></g>' +
  '<path d="M60 286L24 0H296L260 286A100 20 0 0 1 60 286z" fill="url(#beam)"/>'

const LIGHTS: Readonly<Record<string, string>> = { rift: RIFT, beam: BEAM }

/** Heroes are as large as the picture in which most show them, so that they share it. */
const FIGURE = 220

function draw(name: string, size: number): Picture {
  if (name in LIGHTS) return { ...picture(`story-${name}`, 320, 320, LIGHTS[name]), soft: 1 }
  // A bat as dark as in battles would be lost in the night.
  if (name === 'bat') return icon(name, size)
  return asMet(name, name in heroes ? FIGURE : size)
}

/** They come one after the other, the nearest last; then each sways in a time of its own. */
const arrival = (things: readonly Thing[]): Step[] =>
  things.flatMap((_, at): Step[] => [
    { child: `thing_${at}`, property: 'alpha', at: 110 * at, ms: 160, from: [0], to: [1] },
    {
      child: `thing_${at}`,
      property: 'scale',
      at: 110 * at,
      ms: 420,
      from: [0.6, 0.6],
      to: [1, 1],
      ease: 'backOut',
    },
  ])

const life = (things: readonly Thing[]) =>
  Object.fromEntries(
    things.map(([, , y, size], at) => {
      const isFlying = y < HORIZON
      const [child, ms, way] = [`thing_${at}`, (isFlying ? 1300 : 700) + 170 * at, isFlying ? size / 14 : 0]
      const there: Step = {
        child,
        property: 'move',
        ms,
        from: [0, 0],
        to: [at % 2 ? way : -way, -way || -5],
        ease: 'smooth',
      }
      return [`life_${at}`, { auto: -1, steps: [there, { ...there, at: ms, from: undefined, to: [0, 0] }] }]
    }),
  )

/** One picture of the story, with its sentence. */
export function story(name: Scene): ComponentSource {
  const [{ sky: colours, tint, isWild }, ...things] = STORY[name] as readonly [Light, ...Thing[]]
  return component(
    {
      ...theme.stage,
      clip: true,
      transitions: {
        play: [
          ...fadeIn({ ms: 300 }),
          ...arrival(things),
          ...fadeIn({ child: 'txt_word', at: 200, ms: 300 }),
        ],
        ...life(things),
      },
    },
    <>
      <image left={0} right={0} top={0} bottom={theme.stage.height - LAND - 220} src={sky(colours)} />
      {/* In the middle of long phones. */}
      <stack center="y" width={theme.stage.width} height={theme.stage.height}>
        <image left={0} right={0} top={LAND + 458} height={800} src={homeLawn()} color={tint} />
        <image left={0} top={LAND} src={landscape()} color={tint} />
        {!isWild && <image left={120} top={LAND - 116} src={castle()} color={tint} />}
        {things.map(([drawing, x, y, size], at) => (
          <image
            name={`thing_${at}`}
            left={x - size / 2}
            top={y - size}
            width={size}
            height={size}
            src={draw(drawing, size)}
          />
        ))}
        <Caption
          name="txt_word"
          left={40}
          right={40}
          top={880}
          height={130}
          size={34}
          text={`openingShow_word_${name}` as WordKey}
        />
      </stack>
    </>,
  )
}
