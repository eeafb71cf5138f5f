/** Drawings that the rows of sales, funds and perks name. */
export const saleDrawings = [
  'high-voltage',
  'trophy',
  'graduation-cap',
  'handshake',
  'crossed-swords',
  'red-envelope',
  'pig-face',
  'pig',
] as const

export const saleIcon = (drawing: (typeof saleDrawings)[number]): string => `ui/icon/sale/${drawing}.png`
