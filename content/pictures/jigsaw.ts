import type { Pictures } from '../../tools/building/pictures'
import { glow } from '../art/backgrounds'
import { castle, cloud, landscape } from '../art/homeland'
import { place } from '../art/icons'
import { beamsOfLight, darker, gradient, inside, lighter, picture, rect } from '../art/svg'
import { layers } from '../events/jigsaw'
import type { HeroName } from '../heroes'
import { standing } from '../skeletons/standing'

// Every piece of a picture shows something, so that one sees at each what it belongs to.

const WHOLE = { x: 0, y: 0, width: 594, height: 500, radius: 0 }

const hero = (name: HeroName, x: number, y: number, scale: number): string =>
  `<g transform="translate(${x} ${y}) scale(${x > 297 ? -scale : scale} ${scale})">${standing(name)}</g>`

const ground = (sky: readonly string[]): string =>
  `<defs>${gradient('sky', ...sky)}</defs>${rect(WHOLE, 'url(#sky)')}`

const hill = (path: string, colour: string, id: string): string =>
  `<defs>${gradient(id, lighter(colour, 0.25), colour, darker(colour, 0.25))}</defs><path d="${path}V500H0z" fill="url(#${id})"/>`

/** The unicorn's visit at the castle. */
const spring = (): string[] => [
  ground(['#4d9bff', '#a9dcff', '#fff0cf']),
  beamsOfLight(300, 190, 420, 0.5),
  place('rainbow', 380, -6, 210),
  inside(cloud(), 6, 26, 0.8),
  inside(landscape(), -23, 60),
  inside(castle(), 172, 44, 0.62),
  hero('princess', 150, 466, 2),
  hero('unicorn', 430, 470, 2.3),
  place('butterfly', 290, 300, 54) +
    place('tulip', 274, 428, 60) +
    place('blossom', 18, 440, 48) +
    place('tulip', 530, 436, 56),
]

/** A fire in the wood, under the moon. */
const night = (): string[] => [
  ground(['#151a52', '#3a3a98', '#a06ad0']),
  ...[
    [40, 60],
    [140, 24],
    [230, 96],
    [330, 30],
    [420, 120],
    [300, 150],
    [90, 140],
  ].map(([x, y]) => place('glowing-star', x, y, 24)),
  place('full-moon', 430, 16, 130),
  hill('M0 300Q150 220 320 290T594 270', '#33418f', 'far'),
  ...[
    [-30, 150, 190],
    [74, 190, 140],
    [410, 180, 150],
    [484, 140, 190],
  ].map(([x, y, size]) => place('evergreen-tree', x, y, size)),
  hill('M0 372Q297 320 594 372', '#2c5a7a', 'near'),
  inside(glow(), 108, 200, 2.4),
  place('wood', 256, 404, 90) + place('fire', 250, 320, 100),
  hero('wizard', 136, 470, 2.2),
  hero('owl', 462, 470, 2.2),
  place('mushroom', 8, 430, 60) + place('mushroom', 230, 452, 40) + place('mushroom', 536, 440, 54),
]

/** The dragon before its mountain, and who dares to come. */
const volcano = (): string[] => [
  ground(['#5a1f4e', '#e0503a', '#ffc45a']),
  place('volcano', 150, 0, 300),
  hill('M0 270Q90 200 210 280T594 250', '#7a3a3a', 'far'),
  hill('M0 372Q297 320 594 380', '#a3574a', 'near'),
  place('rock', 4, 280, 90) + place('fire', 500, 230, 70),
  hero('knight', 104, 470, 2.1),
  hero('dragon', 430, 474, 2.6),
  place('gem-stone', 236, 430, 60) +
    place('coin', 290, 446, 46) +
    place('crown', 530, 430, 56) +
    place('fire', 12, 410, 70),
]

const scenes = [spring, night, volcano]

export default Object.fromEntries(
  layers.map(({ layer, picture: address }, at) => [
    address,
    () => picture(`jigsaw-${layer}`, WHOLE.width, WHOLE.height, scenes[at]().join('')),
  ]),
) satisfies Pictures
