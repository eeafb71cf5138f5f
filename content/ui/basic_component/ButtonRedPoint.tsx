import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { ViewTipRedPoint } from './ViewTipRedPoint'

/** Button with a red point; it can be locked. */
export const ButtonRedPoint = captionButton({
  tint: 'blue',
  controllers: { lock: ['open', 'locked'] },
  sample: [
    { title: ['任务', 'Quests'], redpoint: { pages: { isShow: 'shown' } } },
    { title: ['商店', 'Shop'], pages: { lock: 'locked' } },
  ],
  over: (
    <>
      <image src={icon('locked', 40)} left={-8} bottom={-4} show={{ lock: 'locked' }} />
      <ViewTipRedPoint name="redpoint" right={-8} top={-8} />
    </>
  ),
})
