import { TypeGameRollConst as Roll } from '../src/consts/TypeGameRollConst'
import { upTo } from './upTo'

const { hero, effect } = Roll

/** What the gifts on the road bring, by the id of their buff. */
export const rollGifts = {
  speed: { id: 1, drawing: 'high-voltage', most: 4 },
  line: { id: 2, drawing: 'trident-emblem', most: 5 },
  level: { id: 3, drawing: 'glowing-star', most: 2 },
  frenzy: { id: 4, drawing: 'hot-pepper', most: 1 },
}

/** The heroes of the roll game, in the order in which they are won. Some begin with a gift. */
export const rollHeroes = [
  {
    id: hero.apollo,
    shot: 'fire',
    damage: 20,
    interval: 420,
    effect: effect.normal,
    range: 130,
  },
  {
    id: hero.demonHunter,
    shot: 'comet',
    damage: 17,
    interval: 360,
    effect: effect.centesisAddHurt,
    params: [30],
    passes: 2,
  },
  {
    id: hero.monkey,
    shot: 'banana',
    damage: 20,
    interval: 330,
    effect: effect.killNumChangeTower,
    begins: [rollGifts.speed.id],
  },
  {
    id: hero.godOfWar,
    shot: 'axe',
    damage: 20,
    interval: 400,
    effect: effect.cirtToHurt,
    params: [2, 60],
    critical: 35,
  },
  {
    id: hero.artillery,
    shot: 'bomb',
    damage: 26,
    interval: 560,
    effect: effect.remainHpAddPercentHurt,
    params: [3],
    range: 90,
    begins: [rollGifts.line.id],
  },
]

export const MONKEY_KING_SHOT = 'cyclone'

export const rollPicture = (drawing: string): string => `ui/icon/roll/${drawing}.png`

/** The levels of each mini-game. */
export const LEVELS = upTo(12)

/** The id of a figure's animation: its moves count from 1, and sides are 1 for left, 2 for right. */
export const animation = (figure: number, move: number, side: number): number =>
  figure * 1000 + move * 10 + side
