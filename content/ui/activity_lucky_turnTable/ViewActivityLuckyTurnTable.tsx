import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { CoinPurse } from '../theme/drawBoards'
import { MilestoneTrack, SkipBox } from '../theme/drawing'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemTurnTableWheel } from './ItemTurnTableWheel'

/** The wheel, the prizes for so many spins, and the buttons that spin. */
export const ViewActivityLuckyTurnTable = eventPage(
  {
    face: { colour: '#d63a5f', host: 'joker', picture: 'ferris-wheel', motif: ['confetti-ball', 'star'] },
    title: 'event_10903',
    line: ['指针停在哪里，就赢得什么！', 'Win whatever the pointer stops on!'],
    help: true,
    purse: <CoinPurse coin="lucky-coin" />,
  },
  <column grow={1} justify="between">
    <stack>
      <ItemTurnTableWheel name="wheel" />
      <ButtonIcon name="btn_odds" title={['概率', 'Odds']} icon={icon('bar-chart', 76)} right={0} top={0} />
      <SkipBox name="check_box" left={0} bottom={22} width={150} />
      <Caption
        name="txt_times"
        sample={['已抽120次', 'Draws: 120']}
        size={24}
        align="right"
        right={4}
        bottom={34}
        width={150}
        height={34}
      />
    </stack>
    <MilestoneTrack name="list_reward" />
    <Foot live gap={10}>
      <ButtonAd name="btn_ad" title="event_free" width={168} />
      <ButtonDrawCost name="btn_once" width={210} />
      <ButtonDrawCost name="btn_ten" width={210} />
    </Foot>
  </column>,
)
