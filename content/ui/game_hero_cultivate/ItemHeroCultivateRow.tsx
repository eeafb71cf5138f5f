import { component } from '#views'
import { ItemHeroCultivateListHero } from './ItemHeroCultivateListHero'

/** Four cards; fewer, on the last row, stand in the middle. The hero list makes only the rows in view. */
export const ItemHeroCultivateRow = component(
  { width: 608, height: 194 },
  <row live fill justify="center" gap={12} padding={[8, 6, 4, 6]}>
    {[0, 1, 2, 3].map(at => (
      <ItemHeroCultivateListHero name={`card_${at}`} />
    ))}
  </row>,
)
