import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { HostBelow } from '../theme/Host'
import { Card } from '../theme/Panel'
import { Caption, Heading, Note } from '../theme/texts'
import { ItemPlayerFrame } from './ItemPlayerFrame'

export const ViewLiveTvClub = component(
  {
    width: 608,
    height: 660,
    controllers: {
      state: ['off air', 'on air'],
      focus: ['none', 'open', 'reserved'],
      nothing: ['nobody', 'streamers'],
    },
  },
  <>
    <HostBelow hero="unicorn" thing="microphone" bottom={24} />
    <column fill gap={10}>
      <Card name="card_channel" row height={280} justify="around">
        <loader name="loader_main_tv" width={220} height={220} sample={icon('television', 220)} />
        <column live width={260} height={240} justify="center" align="center" gap={6}>
          <Heading
            name="txt_state"
            sample="live_tv_text11"
            align="center"
            width={260}
            height={44}
            on={{ state: { 'on air': { color: theme.colours.redPoint } } }}
          />
          <ButtonMain name="btn_watch" title={['观看', 'Watch']} width={240} />
          <ButtonSecond
            name="btn_focus"
            title={['预约下一场', 'Remind me next time']}
            width={240}
            show={{ focus: 'open' }}
          />
          <Note text={['已预约', 'Reminder set']} show={{ focus: 'reserved' }} />
        </column>
      </Card>
      <Caption
        name="text_title"
        text="live_tv_text13"
        size={28}
        height={40}
        show={{ nothing: 'streamers' }}
      />
      <list
        name="list_players"
        of={ItemPlayerFrame}
        layout="grid"
        align="center"
        gap={8}
        selection="none"
        grow={1}
        sample={6}
      />
    </column>
  </>,
)
