import { component } from '#views'
import { Caption } from '../theme/texts'

/** The heading over the heroes that the player lacks. */
export const ItemHeroCultivateNotHaveHero = component(
  { width: 608, height: 56 },
  <Caption
    name="txt_title"
    text="hero_page_missing"
    size={28}
    align={undefined}
    left={8}
    right={8}
    top={12}
    bottom={0}
  />,
)
