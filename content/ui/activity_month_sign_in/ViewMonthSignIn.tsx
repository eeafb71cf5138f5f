import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { MilestoneTrack } from '../theme/drawing'
import { eventPage } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { ItemSignInDrop } from './ItemSignInDrop'

/** The month's calendar, under the prizes for so many signed days. */
export const ViewMonthSignIn = eventPage(
  {
    face: { colour: '#2b8fe0', picture: '', motif: ['pencil', 'sparkles'] },
    titleSample: ['12月签到', 'Sign-in, month 12'],
    line: ['每天来看看，天数越多奖励越好！', 'Drop by every day. More days, better prizes!'],
    time: false,
    head: <TimeLeft name="txt_days" picture="check-mark-button" sample={['累计26天', '26 days']} />,
    alone: true,
    controllers: { btn_sign_state: ['open', 'signed'] },
  },
  <>
    <MilestoneTrack name="sum_item" />
    <list
      name="sign_item"
      of={ItemSignInDrop}
      layout="grid"
      align="center"
      gap={8}
      selection="none"
      grow={1}
      sample={15}
    />
    <Foot live>
      <ButtonSecond name="btn_repair" title="sign_in_make_up_all" width={280} />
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
