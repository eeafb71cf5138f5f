import { component } from '#views'
import { icon } from '../../art/icons'
import { Chip, Message, Question } from '../theme/Panel'
import { Body, Note } from '../theme/texts'
import { ButtonAnswer } from './ButtonAnswer'
import { ButtonCost } from './ButtonCost'
import { ButtonSecond } from './ButtonSecond'
import { ItemHead } from './ItemHead'
import { ViewAlertCheckbox } from './ViewAlertCheckbox'

const confirm = { button_show: ['confirm', 'confirm and cancel', 'item cost above confirm and cancel'] }
const cancel = { button_show: ['cancel', 'confirm and cancel', 'item cost above confirm and cancel'] }
const withCheckbox = [
  'text and checkbox',
  'text, cost and checkbox',
  'text and checkbox that skips the question next time',
]

/**
 * Message box: a text, which is its own title, with one or two buttons and, by form, a checkbox, costs, a time line, a title
 * picture or a player card. Code makes it as high as what it says.
 */
export const ViewAlert = component(
  {
    width: 580,
    height: 470,
    controllers: {
      type_alert: [
        'text',
        'text and checkbox',
        'text and item costs',
        'text, cost and checkbox',
        'text and time line',
        'not used',
        'player card',
        'text and checkbox that skips the question next time',
      ],
      button_show: [
        'no button',
        'confirm',
        'cancel',
        'confirm and cancel',
        'cost button',
        'item cost above confirm and cancel',
      ],
      cost_type: ['gold', 'silver'],
      loader_type: [
        'the text is the title',
        'something is lost for good',
        'not used',
        'title picture from loader_title',
      ],
    },
    sample: [
      { pages: { button_show: 'confirm and cancel' } },
      { pages: { button_show: 'cost button' } },
      { pages: { button_show: 'item cost above confirm and cancel' } },
      { pages: { button_show: 'confirm' }, txt_content: 'WeChat_Not_Authorization' },
      {
        pages: {
          button_show: 'confirm and cancel',
          type_alert: 'player card',
        },
      },
    ],
  },
  <Question>
    <Message
      name="txt_content"
      size={32}
      most={270}
      sample={['确定花费 100 钻石刷新任务吗？', 'Refresh this task for 100 gems?']}
      over={
        <>
          <loader
            name="loader_title"
            width={500}
            height={68}
            show={{ loader_type: 'title picture from loader_title' }}
          />
          <row show={{ type_alert: 'player card' }} gap={16}>
            <ItemHead name="itemHead" />
            <column gap={4} width={280}>
              <Body name="txt_name" sample="小火龙勇士" height={34} />
              <Note name="txt_strId" sample="ID: 10086" height={28} />
            </column>
          </row>
          <image
            src={icon('coin', 64)}
            show={{ type_alert: 'text, cost and checkbox' }}
            on={{ cost_type: { silver: { grayed: true } } }}
          />
        </>
      }
    >
      <richtext
        name="txt_time"
        size={24}
        align="center"
        width={490}
        height={34}
        sample={[
          '[color=#3D3F49]剩余时间：[/color][color=#DE0000]05:41:20[/color]',
          '[color=#3D3F49]Time left: [/color][color=#DE0000]05:41:20[/color]',
        ]}
        show={{ type_alert: 'text and time line' }}
      />
      <Chip show={{ type_alert: 'text and item costs' }}>
        <loader name="loader_cost" width={52} height={52} sample={icon('scroll', 52)} />
        <Body name="txt_cost" sample="10" size={28} />
      </Chip>
      <Chip show={{ button_show: 'item cost above confirm and cancel' }}>
        <loader name="loader_item" width={52} height={52} sample={icon('gem-stone', 52)} />
        <Body name="txt_count" sample="37/100" size={28} />
      </Chip>
      <ViewAlertCheckbox name="view_alert_checkbox" show={{ type_alert: withCheckbox }} />
    </Message>
    <row live justify="center" gap={20} height={76}>
      <ButtonSecond name="btn_cancel" title="common_cancel" width={240} show={cancel} />
      <ButtonAnswer name="btn_ensure" title="common_ensure" width={240} show={confirm} />
      <ButtonCost name="btn_cost" width={240} show={{ button_show: 'cost button' }} />
    </row>
  </Question>,
)
