import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { Heading } from '../theme/texts'

/** One of the days on the way to the hero. */
export const itemEveryDay = component(
  { width: 80, height: 104, controllers: { type: ['ahead', 'next', 'done'] } },
  <column fill align="center" padding={[6, 0, 14, 0]}>
    <image fill src={card()} on={{ type: { next: { src: card('lit') }, done: { src: card('dull') } } }} />
    <Heading name="txt_day" sample="7" size={24} align="center" width={70} height={32} />
    <stack>
      <image src={icon('wrapped-gift', 46)} show={{ type: ['ahead', 'next'] }} />
      <image src={done(44)} show={{ type: 'done' }} />
    </stack>
  </column>,
)
