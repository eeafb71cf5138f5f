import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { CARD } from '../../modeCards'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { Amount } from '../theme/Amount'
import { TimeLeft } from '../theme/lists'
import { Caption, Title } from '../theme/texts'
import { ItemModeFact } from './ItemModeFact'

const foot = { left: 24, bottom: 24 }

/** The card of any mode, open or announced. */
export const ViewModeEntrance = component(
  { ...CARD, controllers: { state: ['open', 'locked', 'announced'], is_last: ['other day', 'last day'] } },
  <>
    {/* Until its picture comes. */}
    <graph
      left={4}
      right={4}
      top={4}
      bottom={4}
      radius={24}
      color={theme.colours.nightDeep}
      opacity={0.5}
      on={{ state: { announced: { alpha: 0 } } }}
    />
    <loader
      name="loader_bg"
      fill
      mode="fill"
      on={{ state: { locked: { alpha: 0.6 }, announced: { alpha: 0.6 } } }}
    />
    <column live left={24} top={16} gap={6} align="start">
      <Title
        name="txt_title"
        sample={['随机竞技场', 'Random arena']}
        align={undefined}
        width={350}
        height={56}
      />
      <Caption
        name="text_time"
        sample={['每日9:00-21:00开放', 'Open 9:00 - 21:00']}
        size={20}
        align={undefined}
        width={370}
        height={26}
      />
      <TimeLeft
        name="txt_time_activity"
        picture="spiral-calendar"
        sample={['12月21日 - 12月28日', '21 Dec - 28 Dec']}
        width={370}
        height={40}
      />
    </column>
    <list
      name="list_facts"
      of={ItemModeFact}
      layout="row"
      gap={6}
      scroll={false}
      selection="none"
      width={390}
      height={48}
      sample={1}
      show={{ state: 'open' }}
      {...foot}
    />
    <Amount
      held
      justify="start"
      width={370}
      picture={icon('locked', 32)}
      text="text_cup"
      sample={['奖杯达到500后开启', 'Opens at 500 trophies']}
      size={22}
      show={{ state: 'locked' }}
      {...foot}
    />
    <group show={{ state: 'announced' }} {...foot}>
      <TimeLeft name="txt_left_time" width={320} />
    </group>
    <stack right={70} bottom={20} width={130} height={38} show={{ is_last: 'last day' }}>
      <image fill src={plate('red')} />
      <Caption text={['最后一天', 'Last day']} size={20} width={116} height={30} margin={[0, 0, 4, 0]} />
    </stack>
    <graph name="mouse_mask" fill />
    <ButtonHelp name="btn_help" right={14} top={14} />
  </>,
)
