import type { Cutout, Strokes } from '../art/cutout'
import { moved } from '../art/strokes'
import { bossFaces } from './bossFaces'
import { faces } from './faces'
import type { HeroLook } from './heroes'
import { spectre } from './monsterBodies'

export type HeadSource = (Cutout | { paint: (look: HeroLook) => string }) & {
  /** What it wears, and can be dyed. */
  cloth?: Strokes
  /** How high above the neck a hat or crown sits, and how far before it. */
  bare?: number
  brow?: number
}

/** Heads, each held where its neck is. Nearly all look at the player; who looks aside looks to the right. */
export const heads = {
  wizard: {
    icon: 'man-mage',
    joint: [16, 20],
    size: 92,
    strokes: [
      [17, 31],
      [33, 49],
      [57, 64],
    ],
    cloth: [[17, 24]],
  },
  ninja: {
    icon: 'ninja',
    joint: [17.2, 17.6],
    size: 108,
    strokes: [[44, 64]],
    cloth: [[60, 62]],
  },
  elf: {
    icon: 'woman-elf',
    joint: [16, 16],
    size: 104,
    strokes: [
      [26, 33],
      [36, 71],
    ],
    cloth: [
      [26, 27],
      [38, 44],
    ],
  },
  vampire: { icon: 'woman-vampire', joint: [16, 16], size: 104, strokes: [[28, 66]], bare: 36 },
  genie: {
    icon: 'man-genie',
    joint: [16, 18.6],
    size: 104,
    strokes: [
      [17, 23],
      [31, 90],
    ],
    cloth: [[62, 69]],
  },
  king: { icon: 'prince', joint: [16, 20.4], size: 92, strokes: [[55, 83]] },
  princess: {
    icon: 'princess',
    joint: [16, 20.4],
    size: 92,
    strokes: [
      [0, 0],
      [44, 94],
    ],
  },
  farmer: {
    icon: 'man-farmer',
    joint: [16, 17.5],
    size: 100,
    strokes: [
      [0, 3],
      [16, 23],
      [31, 39],
      [49, 57],
    ],
  },
  tiger: { icon: 'tiger-face', joint: [16, 28], size: 60, bare: 33 },
  fox: { icon: 'fox', joint: [16, 28.5], size: 62 },
  panda: { icon: 'panda', joint: [16, 28], size: 60, bare: 36 },
  /** Without its mane: it has a larger one. */
  lion: {
    icon: 'lion',
    joint: [16, 28],
    size: 66,
    strokes: [
      [0, 12],
      [27, 60],
    ],
  },
  frog: { icon: 'frog', joint: [16, 29], size: 58 },
  rabbit: { icon: 'rabbit-face', joint: [16, 29], size: 62 },
  robot: { icon: 'robot', joint: [16, 29.5], size: 58 },
  dragon: { icon: 'dragon-face', joint: [20, 28], size: 66, flip: true, bare: 36 },
  penguin: { paint: faces.penguin, bare: 66, brow: 3 },
  skull: { icon: 'skull', joint: [16, 29], size: 58 },
  broodQueen: {
    icon: 'woman-vampire-medium-dark',
    joint: [16, 16],
    size: 104,
    strokes: [[28, 66]],
    bare: 36,
  },
  ghostCaptain: { paint: () => moved(spectre(), 0, 8) },
  demonLord: { paint: bossFaces.demon },
  ogre: { icon: 'ogre', joint: [16, 28], size: 62 },
  moonWolf: { paint: bossFaces.wolf },
  swampHag: {
    icon: 'woman-zombie',
    joint: [16, 19],
    size: 108,
    strokes: [
      [0, 1],
      [5, 13],
      [43, 62],
    ],
  },
  madJester: { paint: bossFaces.jester },
  ironBoar: { paint: bossFaces.boar },
  furiousBoar: { paint: bossFaces.chargingBoar },
  jailer: { icon: 'police-officer', joint: [16, 20], size: 100, strokes: [[20, 63]] },
  starThief: { paint: bossFaces.thief },
  troll: { paint: bossFaces.troll },
  stone: { icon: 'moai', joint: [15, 29.5], size: 78, flip: true, bare: 73 },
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
  },
  hamster: { paint: faces.hamster },
  unicorn: { icon: 'unicorn', joint: [18, 28], size: 66, flip: true },
  sage: { paint: faces.sage },
  ghost: { icon: 'ghost', joint: [16, 32], size: 86 },
  banana: { paint: faces.banana, bare: 62 },
  lich: { paint: faces.lich },
  weaver: { paint: faces.star },
  koala: { icon: 'koala', joint: [16, 27], size: 66, strokes: [[12, 60]] },
  clock: { paint: faces.clock, bare: 55 },
  horse: { icon: 'horse-face', joint: [18, 30], size: 66, flip: true },
  dog: { icon: 'dog-face', joint: [16, 28], size: 62 },
  cat: { icon: 'cat-face', joint: [16, 28], size: 60, bare: 39 },
  wolf: { icon: 'wolf', joint: [16, 29], size: 62 },
  monkey: { icon: 'monkey-face', joint: [16, 27], size: 64 },
  warrior: { paint: faces.warrior },
  general: { paint: faces.general },
  bear: { icon: 'bear', joint: [16, 28], size: 60 },
  monk: { paint: faces.monk },
  alien: { icon: 'alien', joint: [16, 29], size: 60 },
  fiend: { icon: 'angry-face-with-horns', joint: [16, 29], size: 58 },
  hunter: { paint: faces.hunter },
  raccoon: { icon: 'raccoon', joint: [16, 27], size: 64 },
  clown: { icon: 'clown-face', joint: [16, 29], size: 58 },
  dumpling: { paint: faces.dumpling },
  santa: { icon: 'santa-claus', joint: [16, 28], size: 66 },
  hen: { paint: faces.hen },
  imp: { icon: 'smiling-face-with-horns', joint: [16, 29], size: 56 },
  pixel: {
    icon: 'alien-monster',
    joint: [16, 30],
    size: 84,
    // All but its eyes.
    cloth: [
      [0, 4],
      [9, 17],
    ],
  },
  mushroom: { paint: faces.mushroom },
  riddler: { paint: faces.riddler },
  professor: { paint: faces.professor },
  egg: { paint: faces.hatching },
  screen: { icon: 'television', joint: [16, 28], size: 62 },
  duckling: { icon: 'baby-chick', joint: [17, 30.8], size: 84, flip: true, bare: 70, brow: 17 },
  pig: { icon: 'pig-face', joint: [16, 28], size: 58 },
  cupid: { icon: 'baby-angel', joint: [16, 28], size: 68 },
  pixiu: { paint: faces.pixiu },
  /** Without its ears: it has larger ones. */
  mouse: { icon: 'mouse-face', joint: [16, 27], size: 80, strokes: [[5, 60]] },
  octopus: { paint: faces.octopus },
} satisfies Record<string, HeadSource>

export type Head = keyof typeof heads
