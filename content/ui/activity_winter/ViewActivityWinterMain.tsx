import { EventType } from '../../../src/modules/activitys/EventType'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { eventPage, facesBy } from '../theme/events'
import { TabList } from '../theme/lists'
import { Caption, Title } from '../theme/texts'
import { ViewActivityLevelAward } from './ViewActivityLevelAward'
import { ViewActivityWinterLottery } from './ViewActivityWinterLottery'
import { ViewActivityWinterTask } from './ViewActivityWinterTask'

/** By client type: each season's pass looks like its season. */
const faces = {
  [EventType.winterPass]: {
    colour: '#38a6ee',
    host: 'lich',
    picture: 'snowman',
    motif: ['snowflake', 'gloves'],
  },
  [EventType.springPass]: {
    colour: '#ee7fae',
    host: 'rabbit',
    picture: 'cherry-blossom',
    motif: ['hibiscus', 'butterfly'],
  },
  [EventType.summerPass]: {
    colour: '#14b3a6',
    host: 'duck',
    picture: 'beach-with-umbrella',
    motif: ['watermelon', 'sun'],
  },
  [EventType.autumnPass]: {
    colour: '#e0822b',
    host: 'fox',
    picture: 'maple-leaf',
    motif: ['chestnut', 'fallen-leaf'],
  },
  [EventType.lanternPass]: {
    colour: '#d8433c',
    host: 'moon',
    picture: 'red-paper-lantern',
    motif: ['sparkler', 'moon-cake'],
  },
} as const

/** A season's pass: its level, and its three tabs. */
export const ViewActivityWinterMain = eventPage(
  {
    ...facesBy('skin', faces, { isrecharge: ['free', 'advanced'], top: ['rising', 'at the top'] }),
    titleSample: 'entrance_winterPass',
    line: ['做任务升级，每一级都有奖励！', 'Do tasks to level up your pass.\nEvery level has a reward!'],
    lineName: 'txt_line',
    help: true,
    alone: true,
  },
  <>
    <row height={96} gap={12} padding={[4, 12, 4, 12]} margin={[-28, 0, 0, 0]}>
      <image fill src={groove()} />
      <stack width={84}>
        <image src={icon('star', 84)} />
        <Title name="txt_level" sample="20" size={32} width={64} height={48} margin={[10, 0, 0, 0]} />
      </stack>
      <stack grow={1} align="stretch">
        <ProgressCommon name="progress_value" show={{ top: 'rising' }} />
        <Caption
          text={['已满级', 'Max level']}
          left={0}
          right={0}
          top={0}
          bottom={0}
          show={{ top: 'at the top' }}
        />
      </stack>
      <stack width={200}>
        <ButtonSecond
          name="btn_unlock"
          forMoney
          title={['解锁高级', 'Unlock']}
          show={{ isrecharge: 'free' }}
        />
        <row center gap={6} touchable={false} show={{ isrecharge: 'advanced' }}>
          <image src={icon('crown', 48)} />
          <Caption text={['高级通行证', 'Advanced']} width={140} height={40} />
        </row>
      </stack>
    </row>
    <stack grow={1}>
      <ViewActivityLevelAward name="panel_level_reward" fill />
      <ViewActivityWinterTask name="panel_task" fill hidden />
      <ViewActivityWinterLottery name="panel_lottery" fill hidden />
    </stack>
    <TabList titles={['winter_tab_levels', 'winter_tab_tasks', 'winter_tab_lottery']} />
  </>,
)
