import { component } from '#views'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { CellCount, CellPicture, QualityFrame } from '../theme/cells'
import { NewMark } from '../theme/newMark'
import { allQualities } from '../theme/pages'

/** A rune stone in the colour of its quality. A tick tells that a copy is inlaid: pale, if in other arrays only. */
export const ItemRuneStone = component(
  {
    width: 92,
    height: 92,
    controllers: {
      quality: allQualities,
      lock: ['free', 'locked'],
      inBattleArray: ['nowhere', 'here', 'elsewhere'],
      is_new: ['seen', 'new'],
    },
  },
  <>
    <QualityFrame pages={allQualities} />
    <CellPicture name="loader_icon" sample={icon('rune-stone')} />
    <CellCount />
    <image src={icon('locked', 28)} left={2} bottom={8} show={{ lock: 'locked' }} />
    <image
      src={done(28)}
      left={0}
      top={0}
      show={{ inBattleArray: ['here', 'elsewhere'], is_new: 'seen' }}
      on={{ inBattleArray: { elsewhere: { grayed: true } } }}
    />
    <NewMark left={0} top={0} show={{ is_new: 'new' }} />
    <ViewTipRedPoint name="redpoint" right={-4} top={-4} />
  </>,
)
