import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CellPicture, QualityFrame } from '../theme/cells'
import { Question } from '../theme/Panel'
import { Heading, Note, Sentences } from '../theme/texts'
import { ButtonUseTicket } from './ButtonUseTicket'

const types = [
  'notice',
  'notice',
  'report the opponent',
  'advertisement ticket',
  'lend or borrow a hero',
  'take off all runes',
  'first-charge purchase',
  'confirmation',
  'make-up sign-in',
  'warning before strengthening equipment',
  'notice',
  'confirmation',
  'confirmation',
  'compound rare rune stones',
]
const report = { type: 'report the opponent' }
const ticket = { type: 'advertisement ticket' }
const signIn = { type: 'make-up sign-in' }
const warning = { type: 'warning before strengthening equipment' }
const special = [report, ticket, signIn, warning].map(({ type }) => type)
const plain = { type: [...new Set(types)].filter(type => !special.includes(type)) }
const cancel = {
  cancel_btn: 'with cancel button',
  type: [...plain.type, report.type, warning.type],
}

/**
 * Multi-purpose tips dialog. Its type decides which text and which buttons show: `txt_content` with `btn_ensure` for
 * most, `txt_content` with `btn_sure_1` to report, `txt_content_1` with the ticket, `txt_content_2` for the make-up
 * sign-in, `txt_content_3` with `btn_ensure_1` before strengthening. Code makes it as high as what it says.
 */
export const ViewCommonTips = component(
  {
    width: 580,
    height: 480,
    controllers: {
      type: types,
      title_str: ['the text is the title'],
      showItemNum: ['ticket part hidden', 'ticket part shown'],
      cancel_btn: ['without cancel button', 'with cancel button'],
      month_btn_type: ['without go-to button', 'with go-to button'],
    },
    sample: [
      {
        pages: { type: 'confirmation', cancel_btn: 'with cancel button' },
        txt_content: ['确定卸下全部符文吗？', 'Take off all runes?'],
      },
      { pages: { type: 'report the opponent', cancel_btn: 'with cancel button' } },
      {
        pages: {
          type: 'advertisement ticket',
          showItemNum: 'ticket part shown',
        },
      },
      {
        pages: {
          type: 'make-up sign-in',
          month_btn_type: 'with go-to button',
        },
      },
      {
        pages: {
          type: 'warning before strengthening equipment',
          cancel_btn: 'with cancel button',
        },
      },
    ],
  },
  <Question>
    <column live grow={1} justify="center" align="center" gap={18}>
      <row gap={16} width={262} show={{ ...ticket, showItemNum: 'ticket part shown' }}>
        <stack width={96} height={96}>
          <QualityFrame quality="orange" />
          <CellPicture name="item_img" sample={icon('admission-tickets', 96)} />
        </stack>
        <column grow={1} gap={4}>
          <Heading name="item_txt" sample={['广告券', 'Ad ticket']} height={38} />
          <Note name="item_num" sample="x3" size={24} height={32} />
        </column>
      </row>
      <Sentences
        name="txt_content"
        size={32}
        sample={['确定要举报小火龙勇士吗？', 'Report this player?']}
        show={{ type: [...plain.type, report.type] }}
      />
      <Sentences name="txt_content_1" size={32} sample="common_tips_ticket_use" show={ticket} />
      <Sentences
        name="txt_content_2"
        size={32}
        sample={['花费50钻石补签这一天？', 'Make up for this day with 50 gems?']}
        show={signIn}
      />
      <Sentences name="txt_content_3" size={32} sample="common_tips_equip_quality_high" show={warning} />
      <ButtonSecond
        name="btn_goto"
        title="sign_in_month_card"
        width={500}
        height={62}
        show={{ ...signIn, month_btn_type: 'with go-to button' }}
      />
    </column>
    <row live justify="center" gap={20} height={76}>
      <ButtonSecond name="btn_cancel" title="common_cancel" show={cancel} />
      <ButtonMain name="btn_ensure" title="common_ensure" show={plain} />
      <ButtonMain name="btn_sure_1" title={['举报', 'Report']} show={report} />
      <ButtonMain name="btn_ensure_1" title="answer_go_on" show={warning} />
      <ButtonSecond name="btn_sign_cancel" title="common_cancel" show={signIn} />
      <ButtonMain name="btn_sign_cost" title={['补签', 'Make up']} show={signIn} />
      <ButtonAd name="btn_video" title={['看视频', 'Video']} show={ticket} />
      <ButtonUseTicket name="btn_useTicket" show={{ ...ticket, showItemNum: 'ticket part shown' }} />
    </row>
  </Question>,
)
