import { component } from '#views'
import { barGroove } from '../../art/frames'
import { theme } from '../../theme'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { COUNTER } from '../theme/homeCounters'
import { Count } from '../theme/texts'
import { SEASON_BAR, seasonRim } from './art'
import { ButtonSeasonReward } from './ButtonSeasonReward'
import { ItemSeasonGradeProgress } from './ItemSeasonGradeProgress'

const { height, rim } = SEASON_BAR
const bar = { left: 58, top: 27, width: 98, height }

/** The player's statue, the name of its grade or the season's time, and the way to the next grade. */
export const ItemHomeSeasonGrade = component(
  { ...COUNTER, controllers: { time: ['grade', 'usual', 'running out'] } },
  <>
    <loader name="loader_statue" left={3} top={-9} width={54} height={54} />
    <loader name="loader_name" left={58} top={-1} width={98} height={28} show={{ time: 'grade' }} />
    <Count
      name="txt_time"
      sample={['27天23小时', '27d 23h']}
      size={18}
      align="center"
      left={58}
      top={2}
      width={96}
      height={26}
      show={{ time: ['usual', 'running out'] }}
      on={{ time: { 'running out': { color: theme.colours.lacking } } }}
    />
    <image {...bar} src={barGroove(bar.height)} />
    <list
      name="list_progress"
      of={ItemSeasonGradeProgress}
      layout="row"
      scroll={false}
      selection="none"
      left={bar.left + rim}
      top={bar.top + rim}
      width={bar.width - 2 * rim}
      height={bar.height - 2 * rim}
      sample={3}
    />
    <image {...bar} src={seasonRim()} />
    <Count name="txt_next" sample="3000" size={18} align="center" {...bar} />
    <graph name="btn_season" fill />
    <ButtonSeasonReward name="btn_reward" right={-14} top={0} />
    <ViewTipRedPoint name="redpoint" left={30} top={-8} />
  </>,
)
