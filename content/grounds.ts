import type { Look, Water } from './art/battlefield'
import { darker, lighter, mix } from './art/svg'
import { boards } from './boards'
import { keys } from './mythicPlus'

// Where partners fight, and the water around every field.

/** What the ground's picture leaves out, since it can fall: the battle shows it. */
export const standsByItself: ReadonlySet<string> = new Set(['castle', 'camping'])

/** What is defended, what stands tall, and three small things. */
type Things = readonly [string, string, string, string, string]

interface Ground {
  readonly name: string
  /** A player's map skin brings others. */
  readonly look: Look
  readonly things: Things
}

const keep: Ground = {
  name: 'keep',
  look: { grass: ['#d5e37c', '#9cc258'], way: '#f6e0b4', soil: '#94603a' },
  things: ['castle', 'deciduous-tree', 'mushroom', 'rock', 'sunflower'],
}
const hunt: Ground = {
  name: 'hunt',
  look: { grass: ['#8fc98a', '#4f9a62'], way: '#e6cf9f', soil: '#6b4a34' },
  things: ['camping', 'evergreen-tree', 'deer', 'wood', 'fire'],
}

/** By the number of the key. */
const ofKeys = keys.map(
  ({ id, colour, drawings: [landmark, tall, low] }): Ground => ({
    name: `key${id}`,
    look: {
      grass: [lighter(colour, 0.55), lighter(colour, 0.28)],
      way: lighter(mix('#f4dca8', colour, 0.2), 0.35),
      soil: darker(colour, 0.45),
    },
    things: [landmark, tall, low, 'rock', tall],
  }),
)

const fileOf = (ground: Ground, skin: string): string => `map/${skin && `${skin}_`}${ground.name}.png`

/** The pictures of a map skin; of the first one without a name. */
export const sharedPictures = (skin = '') => ({
  map_all: fileOf(keep, skin),
  map_hunting_all: fileOf(hunt, skin),
  map_mythic_all: ofKeys.map(ground => fileOf(ground, skin)),
})

const usual = [keep, hunt, ...ofKeys].map(ground => ({ ...ground, file: fileOf(ground, '') }))

/** All that can be seen: with a skin a ground has its colours, and the keep its things. */
export const grounds = [
  ...usual,
  ...boards.flatMap(({ name, look, things: [tall, ...small] }) =>
    [keep, hunt, ...ofKeys].map(ground => ({
      file: fileOf(ground, name),
      look,
      things:
        ground === keep ? ([keep.things[0], tall, small[0], small[1], small[2]] as const) : ground.things,
    })),
  ),
]

/** By the kind of battle, so that each is known at a glance. */
const waters = {
  lake: { colours: ['#3f9fe0', '#4fc0e6'], guests: ['swan', 'duck'] },
  /** The ladder leads up the river. */
  rapids: { colours: ['#1f8fa8', '#86dcc4'], guests: ['otter', 'canoe'] },
  fjord: { colours: ['#54719f', '#c4dcf0'], guests: ['seal', 'penguin'] },
  royal: { colours: ['#5a36a0', '#b98af0'], guests: ['swan', 'crown'] },
  dusk: { colours: ['#d9688a', '#f5a873'], guests: ['flamingo', 'lotus'] },
  lagoon: { colours: ['#1f9db0', '#54d2c0'], guests: ['sailboat', 'turtle'] },
  strait: { colours: ['#5f7fe0', '#9fbcf5'], guests: ['dolphin', 'tropical-fish'] },
  night: { colours: ['#2a2f78', '#4a55b0'], guests: ['spouting-whale', 'octopus'] },
} as const satisfies Record<string, Water>

export const waterPicture = (name: keyof typeof waters): string => `map/${name}.jpg`
export const keyWater = (key: number): string => `map/water${key}.jpg`

export const allWaters: readonly { file: string; water: Water }[] = [
  ...Object.entries(waters).map(([name, water]) => ({ file: `map/${name}.jpg`, water })),
  ...keys.map(({ id, colour, drawings: [, tall, low] }) => ({
    file: keyWater(id),
    water: { colours: [darker(colour, 0.5), darker(colour, 0.25)], guests: [tall, low] } as const,
  })),
]
