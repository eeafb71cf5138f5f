import { component } from '#views'
import { bubble } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemChatInput } from '../game_chat/ItemChatInput'
import { ItemMythicFightFilter } from '../game_chat/ItemMythicFightFilter'
import { ViewChat } from '../game_chat/ViewChat'
import { Card } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'
import { ButtonRefuse } from './ButtonRefuse'

const open = { model: 'open' }
const waiting = { room: 'waiting' }

/** The guild's chat, with the way to a battle beside a guild mate. */
export const ViewUnionChatMain = component(
  {
    width: 608,
    height: 680,
    controllers: { model: ['shut', 'open'], room: ['none', 'waiting'], mythic: ['none', 'filters'] },
  },
  <>
    <ViewChat name="item_chat" left={0} right={0} top={0} bottom={86} />
    <ItemMythicFightFilter name="mythic_fight" left={0} right={0} top={0} show={{ mythic: 'filters' }} />
    <Card
      name="card_waiting"
      row
      left={0}
      right={0}
      top={0}
      height={104}
      look="warm"
      padding={[8, 16, 14, 18]}
      show={waiting}
    >
      <image src={icon('handshake', 60)} />
      <column grow={1}>
        <Body text="union_waiting_player" size={23} height={34} />
        <Note name="txt_online" sample="Online: 8" height={28} />
      </column>
      <Heading name="txt_time" sample="120s" align="right" width={76} height={40} />
      <ButtonRefuse name="btn_waiting" />
    </Card>
    <row left={0} right={0} bottom={86} height={108} padding={[10, 16, 14, 16]} gap={12} show={open}>
      <image fill src={bubble('light')} />
      <ButtonMain name="btn_cooperation" title={['合作', 'Co-op']} icon={icon('handshake', 42)} grow={1} />
      <ButtonSecond name="btn_advance" title={['合作活动', 'Event co-op']} grow={1} />
    </row>
    <ButtonSecond
      name="btn_model"
      icon={icon('crossed-swords', 42)}
      sample={{ title: '' }}
      left={0}
      bottom={0}
      width={84}
    />
    <ItemChatInput name="group_send" left={92} right={0} bottom={0} />
  </>,
)
