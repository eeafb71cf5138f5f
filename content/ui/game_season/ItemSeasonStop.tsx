import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { Caption } from '../theme/texts'
import { ProgressRoad } from './ProgressRoad'

/** The road beside a prize: its trophies at the foot, and the stretch up to the next one. */
export const ItemSeasonStop = component(
  { width: 140, height: 132, controllers: { state: ['ahead', 'passed'], way: ['goes on', 'ends'] } },
  <>
    <ProgressRoad
      name="progress_best"
      center="x"
      top={-50}
      bottom={88}
      pages={{ kind: 'best' }}
      show={{ way: 'goes on' }}
    />
    <ProgressRoad name="progress_now" center="x" top={-50} bottom={88} show={{ way: 'goes on' }} />
    <stack left={4} right={4} bottom={46} height={48}>
      <image fill src={plate('navy')} on={{ state: { passed: { src: plate('blue') } } }} />
      <row live fill bottom={5} gap={4} justify="center">
        <image src={icon('trophy', 30)} />
        <Caption name="txt_score" sample="2400" size={24} />
      </row>
    </stack>
  </>,
)
