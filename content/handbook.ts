/** The tips of the handbook in their order, each with its picture. Their words are "handbook_" and the name. */
export const handbook = {
  merge: 'sparkles',
  energy: 'high-voltage',
  sent: 'mushroom',
  team: 'puzzle-piece',
  level: 'flexed-biceps',
  trophies: 'trophy',
} as const

export const handbookPicture = (name: string): string => `__dynamics/handbook_${name}.png`
