import { type ComponentSource, component, type Picture, type Step } from '#views'
import { gradient, picture } from '../../art/svg'
import { whole } from '../../skeletons/portrait'
import { theme } from '../../theme'
import type { WordKey } from '../../words'
import { fadeIn } from './motion'
import { Caption } from './texts'

// The opening story. Each of its pictures fills the screen, and everybody in it moves.

type Light = readonly [top: string, horizon: string, ground: string]
type Thing = readonly [drawing: string, x: number, y: number, size: number]

const DAY: Light = ['#4f9bff', '#d9f0ff', '#62b85e']
const EVENING: Light = ['#27357f', '#ff9f7a', '#39684f']
const DARK: Light = ['#12092b', '#7a1f5c', '#241a3d']
const MAGIC: Light = ['#131c4d', '#4c56c9', '#23306b']
const DAWN: Light = ['#ff9a4d', '#fff0b3', '#62b85e']

/** By picture: its light, and who is in it, by the middle of their feet. */
// biome-ignore format: a picture a line
const STORY = {
  '1_1': [DAY, ['sun', 520, 260, 150], ['cloud', 130, 250, 170], ['castle', 320, 690, 340], ['man-mage', 130, 800, 230], ['woman-elf', 510, 800, 230]],
  '1_2': [EVENING, ['crescent-moon', 520, 230, 110], ['sparkles', 150, 240, 90], ['castle', 320, 640, 300], ['house-with-garden', 130, 790, 210], ['houses', 490, 790, 220]],
  '1_3': [DARK, ['cloud-with-lightning', 320, 360, 300], ['bat', 520, 330, 130], ['bat', 120, 420, 100], ['ghost', 190, 760, 190], ['skull', 460, 790, 170]],
  '2_1': [DARK, ['castle', 500, 620, 220], ['fire', 500, 640, 130], ['bat', 150, 320, 100], ['ogre', 300, 770, 300], ['goblin', 110, 810, 180]],
  '2_2': [EVENING, ['snow-capped-mountain', 330, 640, 380], ['evergreen-tree', 70, 720, 190], ['ninja', 170, 820, 230], ['woman-elf', 490, 820, 230], ['fire', 330, 820, 130]],
  '2_3': [MAGIC, ['glowing-star', 120, 330, 100], ['glowing-star', 530, 400, 80], ['crystal-ball', 320, 760, 320], ['sparkles', 140, 620, 140], ['sparkles', 510, 700, 120]],
  '3_1': [MAGIC, ['glowing-star', 130, 360, 130], ['glowing-star', 510, 430, 100], ['sparkles', 320, 300, 120], ['index-pointing-at-the-viewer', 320, 780, 330]],
  '3_2': [DAWN, ['dragon', 450, 400, 250], ['crossed-swords', 150, 380, 140], ['man-mage', 320, 740, 260], ['ninja', 140, 830, 240], ['woman-elf', 500, 830, 240]],
} satisfies Record<string, readonly [Light, ...Thing[]]>

type Scene = keyof typeof STORY

/** Stretched to the screen's size. */
const ground = ([top, horizon, land]: Light): Picture =>
  picture(
    `story-${top}-${horizon}`,
    64,
    284,
    `<defs>${gradient('sky', top, horizon)}${gradient('land', land, theme.colours.nightDeep)}</defs><rect width="64" height="180" fill="url(#sky)"/><path d="M0 168Q16 160 32 165T64 163V284H0z" fill="url(#land)"/>`,
  )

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
    things.map(([, , , size], at) => {
      const [child, ms, way] = [`thing_${at}`, 1300 + 370 * at, size / 14]
      const there: Step = {
        child,
        property: 'move',
        ms,
        from: [0, 0],
        to: [at % 2 ? way : -way, -way],
        ease: 'smooth',
      }
      return [`life_${at}`, { auto: -1, steps: [there, { ...there, at: ms, from: undefined, to: [0, 0] }] }]
    }),
  )

/** One picture of the story, with its sentence. */
export function story(name: Scene): ComponentSource {
  const [light, ...things] = STORY[name] as readonly [Light, ...Thing[]]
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
      <image fill src={ground(light)} />
      {things.map(([drawing, x, y, size], at) => (
        <image name={`thing_${at}`} left={x - size / 2} top={y - size} src={whole(drawing, size)} />
      ))}
      <Caption
        name="txt_word"
        left={40}
        right={40}
        top={860}
        height={130}
        size={34}
        text={`openingShow_word_${name}` as WordKey}
      />
    </>,
  )
}
