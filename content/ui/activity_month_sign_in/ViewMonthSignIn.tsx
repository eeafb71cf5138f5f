import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonMakeUp } from '../game_activity/ButtonMakeUp'
import { MilestoneTrack } from '../theme/drawing'
import { eventPage } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Title } from '../theme/texts'
import { ItemSignInDrop } from './ItemSignInDrop'

const CELL_HEIGHT = 146
const GAP = 8

/** In the room that the few days of a role's first month leave free. */
const NextMonth = ({ rows, above }: { rows: string; above: number }) => (
  <column
    fill
    padding={[above * (CELL_HEIGHT + GAP), 0, 0, 0]}
    justify="center"
    align="center"
    gap={10}
    touchable={false}
    show={{ rows }}
  >
    <image src={icon('spiral-calendar', 130)} />
    <Title
      text={['下个月，天天有奖励', 'Next month: a reward every day']}
      size={28}
      width={540}
      height={44}
    />
  </column>
)

/** The month's calendar, under the prizes for so many signed days. */
export const ViewMonthSignIn = eventPage(
  {
    face: { colour: '#2b8fe0', picture: '', motif: ['pencil', 'sparkles'] },
    titleSample: ['12月签到', 'Sign-in, month 12'],
    line: ['每天来看看，天数越多奖励越好！', 'Drop by every day. More days, better rewards!'],
    time: false,
    head: <TimeLeft name="txt_days" picture="check-mark-button" sample={['累计26天', '26 days']} />,
    alone: true,
    controllers: { btn_sign_state: ['open', 'signed'], rows: ['many', '1', '2', 'a few large days'] },
  },
  <>
    <MilestoneTrack name="sum_item" />
    <stack grow={1}>
      <list name="sign_item" fill of={ItemSignInDrop} layout="grid" gap={GAP} selection="none" sample={15} />
      <NextMonth rows="a few large days" above={1.7} />
      <NextMonth rows="1" above={1} />
      <NextMonth rows="2" above={2} />
    </stack>
    <Foot live>
      <ButtonMakeUp name="btn_repair" width={280} />
      <stack width={280}>
        <ButtonMain
          name="btn_sign"
          title="sign_in_today"
          width={280}
          on={{ btn_sign_state: { signed: { grayed: true } } }}
        />
        <loader name="loader_partner" right={-12} top={-20} width={64} height={64} />
      </stack>
    </Foot>
  </>,
)
