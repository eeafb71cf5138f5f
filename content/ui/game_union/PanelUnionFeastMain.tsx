import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { heroes } from '../../skeletons/heroes'
import { portrait } from '../../skeletons/portrait'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressNum } from '../basic_component/ProgressNum'
import { TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Caption, Note, Quiet, Sentences } from '../theme/texts'
import { feastHall, feastTable, lanterns } from './art'

const closed = { state: { closed: { grayed: true } } }

/** The feast's hours, and the ways to a table. */
export const PanelUnionFeastMain = component(
  { width: 608, height: 800, controllers: { state: ['closed', 'open'], hour: ['told', 'set'] } },
  <column fill gap={10}>
    <Caption name="txt_title" sample="union_feast_word_info_running" size={30} height={44} />
    <ProgressNum name="progressbar" pages={{ tint: 'gold' }} width={460} alignSelf="center" />
    <stack grow={1}>
      <image fill src={feastHall()} />
      <image src={lanterns()} center="x" top={34} />
      <image center="x" bottom={0} src={glow()} width={420} height={300} show={{ state: 'open' }} />
      <image src={portrait(heroes.tiger, { size: 176 })} left={122} bottom={124} />
      <image src={portrait(heroes.frog, { size: 176 })} right={122} bottom={124} />
      <image src={feastTable('pot-of-food')} center="x" bottom={14} />
    </stack>
    <Card gap={8} padding={[14, 18, 22, 18]}>
      <Sentences text="union_feast_word_info_rule" size={22} alignSelf="center" height={76} />
      <Note
        name="txt_days"
        sample="Open on Mon Tue Wed Thu Fri Sat Sun"
        size={20}
        align="center"
        height={28}
      />
      <stack height={60}>
        <ButtonSecond
          name="btn_setting"
          icon={icon('alarm-clock', 42)}
          sample={{ title: 'Feast time: 08:00' }}
          width={400}
          height={60}
          show={{ hour: 'set' }}
        />
        <TimeLeft name="txt_hour" sample="Feast time: 08:00" width={400} show={{ hour: 'told' }} />
      </stack>
    </Card>
    <row gap={10} padding={[0, 0, 0, 8]}>
      <column grow={1}>
        <Caption name="txt_feast_value" sample="Feast points: 12,000" align={undefined} height={36} />
        <Quiet name="txt_times" sample="Rewards left today: 3/3" height={30} />
      </column>
      <ButtonSecond
        name="button_check"
        title={['奖励', 'Rewards']}
        icon={icon('wrapped-gift', 42)}
        width={220}
        height={62}
      />
    </row>
    <Foot>
      <ButtonSecond name="btn_create" title={['开桌', 'Open a table']} width={280} on={closed} />
      <ButtonMain name="btn_list" title={['入座', 'Find a seat']} grow={1} on={closed} />
    </Foot>
  </column>,
)
