import { component } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { numbered, pageLooks } from '../theme/pages'
import { Body, Heading } from '../theme/texts'

const DRAWINGS = ['clipboard', 'globe-with-meridians', 'delivery-truck']
const steps = numbered('step', DRAWINGS.length)

/** One step from a code to its figure. */
export const ItemExchangeCourse = component(
  { width: 520, height: 128, controllers: { show_icon: steps } },
  <Card row fill padding={[8, 18, 16, 18]}>
    <Heading name="txt_step" sample="1" size={40} align="center" width={36} height={56} />
    <image
      src={icon(DRAWINGS[0], 76)}
      on={pageLooks('show_icon', steps, (_, at) => ({ src: icon(DRAWINGS[at], 76) }))}
    />
    <Body name="txt_info" sample="figure_exchange_content1" size={24} grow={1} height={96} />
  </Card>,
)
