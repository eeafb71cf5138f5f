import { component, type Step } from '#views'
import { strip } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Backdrop } from '../theme/Page'
import { ItemChatChannels } from './ItemChatChannels'
import { ItemChatInput } from './ItemChatInput'
import { ItemMythicFightFilter } from './ItemMythicFightFilter'
import { ViewChat } from './ViewChat'

const open = { channels: 'open' }
const AWAY = -420

const slide = (from: number, to: number): Step[] => [
  { child: 'item_channels', property: 'move', ms: 180, from: [from, 0], to: [to, 0], ease: 'cubicOut' },
]

export const ViewChatMain = component(
  {
    ...theme.stage,
    controllers: { channels: ['shut', 'open'], channel: ['public', 'private', 'mythic plus'] },
    transitions: { move_player_right: slide(AWAY, 0), move_player_light: slide(0, AWAY) },
    sample: [{}, { pages: { channel: 'private' } }, { pages: open }],
  },
  <column fill>
    <Backdrop name="castle" foot={110} />
    <row height={96} padding={[0, 16, 6, 16]} gap={12}>
      <image fill src={strip('top')} />
      <ButtonSecond name="btn_chat_state" title={['频道', 'Chats']} width={130} height={68} />
      <row live grow={1} gap={8} height={60} justify="center">
        <loader
          name="loader_icon"
          width={52}
          height={52}
          sample={icon('crossed-swords', 52)}
          show={{ channel: ['public', 'mythic plus'] }}
        />
        <richtext
          name="txt_title"
          sample="chat_channel_all"
          size={30}
          color={theme.colours.white}
          valign="middle"
          show={{ channel: ['public', 'mythic plus'] }}
        />
        <richtext
          name="txt_partner"
          sample={[
            '与一二三四五六七[color=#6FD3FF]【一二三四五六七】[/color]私聊中',
            'Private chat with GoldenRanger [color=#6FD3FF][Lionhearts][/color]',
          ]}
          size={28}
          color={theme.colours.white}
          align="center"
          fit="height"
          most={68}
          width={330}
          show={{ channel: 'private' }}
        />
      </row>
      <ButtonClose name="btn_close" />
    </row>
    <column grow={1} padding={[0, 16, 20, 16]} gap={12}>
      <ViewChat name="item_chat" grow={1} />
      <stack>
        <ItemChatInput name="group_send" />
        <ItemMythicFightFilter name="mythic_fight" show={{ channel: 'mythic plus' }} />
      </stack>
    </column>
    <graph
      name="mask_channels"
      left={0}
      right={0}
      top={96}
      bottom={0}
      color="#000000"
      opacity={0.45}
      show={open}
    />
    <ItemChatChannels name="item_channels" left={0} top={104} bottom={12} show={open} />
  </column>,
)
