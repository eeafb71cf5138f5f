import type { Cutout, Strokes } from '../art/cutout'
import { both, dot, line } from '../art/lit'
import { moved } from '../art/strokes'
import { bossFaces } from './bossFaces'
import { brows, eye, eyes, faces } from './faces'
import type { HeroLook } from './heroes'
import { spectre } from './monsterBodies'

export type HeadSource = (Cutout | { paint: (look: HeroLook) => string }) & {
  /** Drawn over an icon, whose own eyes are mere dots. */
  over?: string
  /** What of an icon is of the same colour as the hands. */
  fur?: Strokes
  /** How high above the neck a hat or crown sits, and how far before it. */
  bare?: number
  brow?: number
}

/** Heads, each held where its neck is. Nearly all look at the player; who looks aside looks to the right. */
export const heads = {
  wizard: { paint: faces.wizard },
  ninja: { paint: faces.ninja },
  elf: { paint: faces.elf },
  vampire: { paint: faces.vampire, bare: 50 },
  genie: { paint: faces.genie },
  king: { paint: faces.king },
  princess: { paint: faces.princess },
  tiger: {
    icon: 'tiger-face',
    joint: [16, 28],
    size: 60,
    bare: 33,
    over: eyes(7.5, -23.5, 4) + brows(8.5, -30),
  },
  fox: { icon: 'fox', joint: [16, 28.5], size: 62, over: eyes(7.4, -19.5, 3.8) },
  panda: { icon: 'panda', joint: [16, 28], size: 60, bare: 36, over: eyes(7.6, -21.5, 3.8) },
  /** Without its mane: it has a larger one. */
  lion: {
    icon: 'lion',
    joint: [16, 28],
    size: 66,
    strokes: [
      [0, 12],
      [27, 60],
    ],
    over: eyes(8.3, -27.5, 4.2) + brows(9, -34.5),
  },
  frog: { icon: 'frog', joint: [16, 29], size: 58 },
  rabbit: { icon: 'rabbit-face', joint: [16, 29], size: 62, over: eyes(6, -20.5, 4) },
  robot: { icon: 'robot', joint: [16, 29.5], size: 58 },
  dragon: {
    icon: 'dragon-face',
    joint: [20, 28],
    size: 66,
    flip: true,
    bare: 36,
    fur: [
      [24, 37],
      [45, 45],
      [53, 54],
    ],
    over: eye(10, -27.5, 6, '#f0a01f'),
  },
  penguin: { paint: faces.penguin, bare: 66, brow: 3 },
  skull: { icon: 'skull', joint: [16, 29], size: 58 },
  broodQueen: { paint: bossFaces.queen },
  ghostCaptain: { paint: () => moved(spectre(), 0, 8) },
  demonLord: { paint: bossFaces.demon },
  ogre: { icon: 'ogre', joint: [16, 28], size: 62 },
  moonWolf: { paint: bossFaces.wolf },
  swampHag: { paint: bossFaces.hag },
  madJester: { paint: bossFaces.jester },
  ironBoar: { paint: bossFaces.boar },
  furiousBoar: { paint: bossFaces.chargingBoar },
  jailer: { paint: bossFaces.jailer },
  starThief: { paint: bossFaces.thief },
  troll: { paint: bossFaces.troll },
  statue: { paint: faces.statue, bare: 74 },
  golem: { paint: bossFaces.golem },
  owl: { icon: 'owl', joint: [16, 30.5], size: 86 },
  moon: { icon: 'last-quarter-moon-face', joint: [15, 30], size: 72 },
  pumpkin: { icon: 'jack-o-lantern', joint: [16, 29], size: 68 },
  sun: { icon: 'sun-with-face', joint: [16, 27], size: 72 },
  /** Without its horns: it has larger ones. */
  ox: {
    icon: 'cow-face',
    joint: [16, 29],
    size: 64,
    strokes: [
      [0, 3],
      [11, 60],
    ],
    over: eyes(8.1, -29, 4.2) + brows(9, -36),
  },
  hamster: { paint: faces.hamster },
  unicorn: { paint: faces.unicorn },
  sage: { paint: faces.sage },
  ghost: { icon: 'ghost', joint: [16, 32], size: 86 },
  banana: { paint: faces.banana, bare: 62 },
  lich: { paint: faces.lich },
  weaver: { paint: faces.star },
  koala: { icon: 'koala', joint: [16, 27], size: 66, strokes: [[12, 60]], over: eyes(12.3, -21.5, 4.4) },
  clock: { paint: faces.clock, bare: 55 },
  horse: { paint: faces.horse },
  dog: { icon: 'dog-face', joint: [16, 28], size: 62, over: eyes(6.4, -28, 4) },
  cat: { icon: 'cat-face', joint: [16, 28], size: 60, bare: 39, over: eyes(7.6, -17.8, 4) },
  wolf: { icon: 'wolf', joint: [16, 29], size: 62, over: eyes(7.8, -26, 3.8) + brows(8.5, -32) },
  monkey: { icon: 'monkey-face', joint: [16, 27], size: 64, over: eyes(6.4, -24.5, 4) },
  warrior: { paint: faces.warrior },
  general: { paint: faces.general },
  bear: { icon: 'bear', joint: [16, 28], size: 60, over: eyes(7.6, -22, 4) + brows(8.5, -28.5) },
  monk: { paint: faces.monk },
  alien: {
    icon: 'alien',
    joint: [16, 29],
    size: 60,
    over: both(line('M8-47Q12-60 21-64', 3.6, '#3fae5a') + dot(22, -65, 5.5, '#ff5f9e')),
  },
  hunter: { paint: faces.hunter },
  raccoon: { icon: 'raccoon', joint: [16, 27], size: 64, over: eyes(8.1, -15, 4) },
  joker: { paint: faces.joker },
  dumpling: { paint: faces.dumpling },
  santa: { paint: faces.santa },
  hen: { paint: faces.hen },
  imp: { paint: faces.imp },
  pixel: { paint: faces.pixel },
  mushroom: { paint: faces.mushroom },
  riddler: { paint: faces.riddler },
  professor: { paint: faces.professor },
  egg: { paint: faces.hatching },
  screen: { icon: 'television', joint: [16, 28], size: 62 },
  duckling: { paint: faces.duckling, bare: 71, brow: 6 },
  pig: {
    icon: 'pig-face',
    joint: [16, 28],
    size: 58,
    over: moved(eyes(7.8, -21, 3.8) + brows(8.5, -27), 1.2, 0),
  },
  cupid: { paint: faces.cupid },
  pixiu: { paint: faces.pixiu },
  /** Without its ears: it has larger ones. */
  mouse: { icon: 'mouse-face', joint: [16, 27], size: 80, strokes: [[5, 60]], over: eyes(10, -16.5, 5) },
  octopus: { paint: faces.octopus },
} satisfies Record<string, HeadSource>

export type Head = keyof typeof heads
