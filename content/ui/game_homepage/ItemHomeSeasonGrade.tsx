import { component } from '#views'
import { barGroove } from '../../art/frames'
import { theme } from '../../theme'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { COUNTER, CounterText, counterBar, counterCorner, leftPicture } from '../theme/homeCounters'
import { SEASON_BAR, seasonRim } from './art'
import { ButtonSeasonReward } from './ButtonSeasonReward'
import { ItemSeasonGradeProgress } from './ItemSeasonGradeProgress'

const { rim } = SEASON_BAR
const { left, top, width, height } = counterBar

/** The player's statue, and the way to the next grade. Its trophies, this grade's name and the season's time take turns. */
export const ItemHomeSeasonGrade = component(
  { ...COUNTER, controllers: { time: ['goal', 'grade', 'usual', 'running out'] } },
  <>
    <ItemBoneBase name="item_wave" data="16001015" left={-19} top={-21} />
    <loader name="loader_statue" {...leftPicture} />
    <image {...counterBar} src={barGroove()} />
    <list
      name="list_progress"
      of={ItemSeasonGradeProgress}
      layout="row"
      scroll={false}
      selection="none"
      left={left + rim}
      top={top + rim}
      width={width - 2 * rim}
      height={height - 2 * rim}
      sample={3}
      on={{ time: { 'running out': { alpha: 0.35 } } }}
    />
    <image {...counterBar} src={seasonRim()} />
    <CounterText name="txt_next" sample="3000" show={{ time: 'goal' }} />
    <loader name="loader_name" left={left} top={top + 3} width={width} height={28} show={{ time: 'grade' }} />
    <CounterText
      name="txt_time"
      sample={['27天23小时', '27d 23h']}
      show={{ time: ['usual', 'running out'] }}
      on={{ time: { 'running out': { color: theme.colours.lacking } } }}
    />
    <graph name="btn_season" fill />
    <ButtonSeasonReward name="btn_reward" left={50} top={6} />
    <ViewTipRedPoint name="redpoint" {...counterCorner} />
  </>,
)
