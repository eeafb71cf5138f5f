/** The shop's pictures, by what they stand for. */
export const drawings = {
  limited: 'hourglass-not-done',
  gift: 'wrapped-gift',
  offer: 'shopping-bags',
  daily: 'star',
  chests: 'old-key',
  timeBox: 'basket',
  gold: 'coin',
  diamonds: 'gem-stone',
  heads: 'cat-face',
  materials: 'evolution-stone',
  armoury: 'crossed-swords',
  tickets: 'ticket',
  rainbow: 'rainbow',
  maps: 'world-map',
  silk: 'scarf',
  masks: 'gold-mask',
  skinDraw: 'mirror-ball',
  resolve: 'recycling-symbol',
  gemDraw: 'legend-gem',
  runeDraw: 'rune-stone',
  reset: 'counterclockwise-arrows-button',
  vipCard: 'military-medal',
  weekCard: 'spiral-calendar',
  monthCard: 'crescent-moon',
  luxuryCard: 'crown',
  lifetimeCard: 'infinity',
  bothCards: 'trophy',
} as const

export const pictureOf = (name: keyof typeof drawings): string => `ui/icon/mall/${drawings[name]}.png`

/** A draw is held by a hero. */
export const drawPicture = (name: DrawName): string => `ui/icon/mall/draw_${name}.png`
export type DrawName = 'skinDraw' | 'gemDraw' | 'runeDraw'
