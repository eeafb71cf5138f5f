import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Amount } from '../theme/Amount'
import { MilestoneTrack } from '../theme/drawing'
import { Foot } from '../theme/Page'
import { ItemQueQiaoBridge } from './ItemQueQiaoBridge'

const feather = icon('feather', 42)

/** The bridge, the rewards for its points, and the two uses of a feather. */
export const ViewQueQiaoGame = component(
  { width: 608, height: 716, controllers: { btn_type: ['building', 'finished'] } },
  <column fill justify="around">
    <stack>
      <ItemQueQiaoBridge name="bridge" touchable={false} />
      <ButtonIcon name="btn_task" title={['任务', 'Tasks']} icon={icon('scroll', 76)} left={14} top={14} />
      <ButtonIcon
        name="btn_award_show"
        title={['奖品', 'Prizes']}
        icon={icon('wrapped-gift', 76)}
        right={14}
        top={14}
      />
      <Amount
        held
        center="x"
        bottom={18}
        width={210}
        picture={icon('sparkles', 36)}
        text="txt_progress"
        sample="400/600"
      />
    </stack>
    <MilestoneTrack name="list_award" />
    <Foot live>
      <ButtonSecond name="btn_bless" title={['祈福', 'Wish']} icon={feather} width={260} />
      <ButtonMain
        name="btn_setUp"
        title={['搭桥', 'Build']}
        icon={feather}
        width={300}
        show={{ btn_type: 'building' }}
      />
    </Foot>
  </column>,
)
