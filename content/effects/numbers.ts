import { GLYPHS, INKS, type Ink } from '../../src/modules/battle/base/render/feedback/glyphs'
import { sheet, type Timing } from '../../tools/effects/effect'

const allGlyphs: Timing = [GLYPHS.length, 1]

export default sheet(
  36,
  36,
  async () => (await import('../art/numbers')).glyphs,
  Object.fromEntries(INKS.map(ink => [ink, allGlyphs])) as Record<Ink, Timing>,
)
