import type { Text } from './roster/terms'

// What the player's figure can wear. A piece's picture is also what the figure shows of it.

export const ClosetGood = { thread: 625800, button: 625799 } as const
export const TOP_LEVEL = 5

/** Drawings that would sit askew on the figure: how far they are turned, and moved to the right and down, in a picture of 128. */
export const fitting: Readonly<Record<string, readonly [degrees: number, x: number, y: number]>> = {
  // They are drawn as they fall.
  'running-shoe': [-38, 0, 0],
  'thong-sandal': [-38, 0, 0],
  // Their glass isn't in the middle.
  'diving-mask': [0, 9, 8],
  goggles: [0, 0, -9],
}

/** In the order of their ids, from 1. */
export const positions = [
  { drawing: 'billed-cap', called: ['帽子', 'Hat'] },
  { drawing: 'glasses', called: ['眼镜', 'Glasses'] },
  { drawing: 't-shirt', called: ['衣服', 'Clothes'] },
  { drawing: 'running-shoe', called: ['鞋子', 'Shoes'], condMaxScore: 200 },
  { drawing: 'magic-wand', called: ['手持', 'In hand'], condLevel: 5 },
  { drawing: 'balloon', called: ['随身', 'Company'], condCharm: 100 },
] as const

type Piece = readonly [drawing: string, ch: string, en: string]

/** A piece for each position. Those without a name are no suit. */
// biome-ignore format: a suit in two lines
const sets: readonly { quality: number; called?: readonly [string, string]; pieces: readonly Piece[] }[] = [
  { quality: 1,
    pieces: [['billed-cap', '棒球帽', 'Ball Cap'], ['glasses', '圆框眼镜', 'Spectacles'], ['t-shirt', '绿T恤', 'T-shirt'], ['running-shoe', '跑鞋', 'Runners'], ['lollipop', '棒棒糖', 'Lollipop'], ['balloon', '红气球', 'Balloon']] },
  { quality: 2, called: ['夏日海滩', 'Beach Day'],
    pieces: [['womans-hat', '遮阳帽', 'Sun Hat'], ['diving-mask', '潜水镜', 'Dive Mask'], ['running-shirt', '运动背心', 'Tank Top'], ['thong-sandal', '人字拖', 'Flip-flops'], ['soft-ice-cream', '甜筒', 'Ice Cream'], ['crab', '小螃蟹', 'Crab']] },
  { quality: 3, called: ['疯狂博士', 'Mad Scientist'],
    pieces: [['graduation-cap', '博士帽', 'Mortarboard'], ['goggles', '护目镜', 'Goggles'], ['lab-coat', '实验服', 'Lab Coat'], ['hiking-boot', '防护靴', 'Work Boots'], ['test-tube', '试管', 'Test Tube'], ['robot', '小机器人', 'Robot']] },
  { quality: 4, called: ['大魔术师', 'Great Magician'],
    pieces: [['top-hat', '礼帽', 'Top Hat'], ['sunglasses', '墨镜', 'Shades'], ['coat', '长风衣', 'Long Coat'], ['mans-shoe', '皮鞋', 'Dress Shoes'], ['magic-wand', '魔术棒', 'Wand'], ['dove', '白鸽', 'Dove']] },
]

export const SETS = sets.length

export const suits = sets.flatMap(({ called }, id) => (called ? { id, called } : []))

export const fashions = sets.flatMap(({ quality, pieces }, suit) =>
  pieces.map(([drawing, ch, en], at) => ({
    id: 625801 + 10 * suit + at,
    position: at + 1,
    suit,
    quality,
    drawing,
    name: { ch, en },
  })),
)

/** What a robot or a resident wears, from position to piece: a set, without the piece of one position. */
export const outfitFor = (set: number, without: number): Record<number, number> =>
  Object.fromEntries(
    fashions
      .filter(({ suit, position }) => suit === set && position !== without)
      .map(({ position, id }) => [position, id]),
  )

export const positionIcon = (position: number): string => `ui/icon/closet/${position}.png`

export const fashionWords: Record<string, Text> = Object.fromEntries([
  ...positions.map(({ called: [ch, en] }, at) => [`fashion_position_${at + 1}`, { ch, en }]),
  ...suits.map(({ id, called: [ch, en] }) => [`fashion_suit_${id}`, { ch, en }]),
  ...fashions.map(({ id, name }) => [`item_name_${id}`, name]),
])
