/*
 * Draws a star whose tint follows the control_star page, with a number over it; the page and the
 * text are set separately.
 */
import { component } from '#views'
import { star } from '../../art/marks'
import { numbered, pageLooks } from '../theme/pages'
import { Count } from '../theme/texts'

const SIZE = 36
/**
 * The position is the page's index. Blue stands twice on purpose: the second and third pages look
 * alike.
 */
const tints = ['grey', 'blue', 'blue', 'purple', 'gold', 'red'] as const
const pages = numbered('colour', tints.length)

/** A star with the number of stars on it. */
export const ItemStarCount = component(
  { width: SIZE, height: SIZE, controllers: { control_star: pages } },
  <>
    <image
      fill
      src={star('gold', SIZE)}
      on={pageLooks('control_star', pages, (_, i) => ({ src: star(tints[i], SIZE) }))}
    />
    <Count name="txt_star_count" sample="3" size={18} align="center" left={0} right={0} top={7} height={26} />
  </>,
)
