import { component } from '#views'
import { theme } from '../../theme'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { Count } from '../theme/texts'
import { ButtonSeasonReward } from './ButtonSeasonReward'
import { ItemSeasonGradeProgress } from './ItemSeasonGradeProgress'

/** The player's statue and grade, the way to the next one, and the season's time. */
export const ItemHomeSeasonGrade = component(
  { width: 284, height: 56, controllers: { time: ['usual', 'running out'] } },
  <>
    <loader name="loader_statue" left={2} top={-2} width={58} height={58} />
    <loader name="loader_name" left={68} top={3} width={60} height={26} />
    <Count name="txt_next" sample="3000" size={18} left={180} top={27} width={48} height={24} />
    <list
      name="list_progress"
      of={ItemSeasonGradeProgress}
      layout="row"
      scroll={false}
      selection="none"
      left={68}
      top={32}
      width={114}
      height={14}
      sample={4}
    />
    <Count
      name="txt_time"
      sample={['27天23小时', '27d 23h']}
      size={18}
      left={128}
      top={3}
      width={100}
      height={26}
      on={{ time: { 'running out': { color: theme.colours.lacking } } }}
    />
    <graph name="btn_season" fill />
    <ButtonSeasonReward name="btn_reward" right={0} top={0} />
    <ViewTipRedPoint name="redpoint" left={34} top={-8} />
  </>,
)
