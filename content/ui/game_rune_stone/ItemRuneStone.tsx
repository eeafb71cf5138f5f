import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { CellCount, CellPicture, QualityFrame } from '../theme/cells'
import { allQualities } from '../theme/pages'
import { Count } from '../theme/texts'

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
    <CellPicture name="loader_icon" sample={icon('nazar-amulet')} />
    <CellCount />
    <image src={icon('locked', 28)} left={2} bottom={8} show={{ lock: 'locked' }} />
    <image
      src={done(28)}
      left={0}
      top={0}
      show={{ inBattleArray: ['here', 'elsewhere'], is_new: 'seen' }}
      on={{ inBattleArray: { elsewhere: { grayed: true } } }}
    />
    <stack left={0} top={0} width={54} height={28}>
      <image fill src={plate('red')} show={{ is_new: 'new' }} />
      <Count text={['新', 'New']} size={18} align="center" width={50} height={24} show={{ is_new: 'new' }} />
    </stack>
    <ViewTipRedPoint name="redpoint" right={-4} top={-4} />
  </>,
)
