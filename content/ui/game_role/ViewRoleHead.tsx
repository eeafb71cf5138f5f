import { component } from '#views'
import { theme } from '../../theme'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemChatBubble } from '../game_chat/ItemChatBubble'
import { ItemRolePrompt } from '../game_items/ItemRolePrompt'
import { TabList } from '../theme/lists'
import { Page } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemEmojiSlot } from './ItemEmojiSlot'
import { ItemRoleLookLine } from './ItemRoleLookLine'

const emoji = { show_type: 'emoji' }
const others = { show_type: ['head', 'frame', 'bubble', 'map'] }

/** The player's appearance: how others see them, and all that they can wear. */
export const ViewRoleHead = component(
  {
    ...theme.stage,
    controllers: { show_type: ['head', 'frame', 'bubble', 'emoji', 'map'], choosing: ['emote', 'slot'] },
    sample: [{}, { pages: emoji }],
  },
  <>
    <Page title={['个性装扮', 'Appearance']} gap={10} backdrop="castle">
      <Card height={190} look="lit">
        <row left={24} right={24} top={10} bottom={16} gap={20} show={others}>
          <stack width={136} height={136}>
            <ItemHead name="itemHead" scale={1.45} />
          </stack>
          <column gap={10} grow={1}>
            <Heading name="txt_name" sample="小火龙勇士" height={40} />
            <stack width={320} height={68}>
              <ItemChatBubble name="item_bubble" fill />
              <Body text={['大家好，一起来玩吧！', 'Hi! Who wants to play?']} size={24} />
            </stack>
          </column>
        </row>
        <column left={12} right={12} top={16} bottom={20} gap={12} show={emoji}>
          <Body
            text={['点选一个表情，再点它的位置', 'Tap an emote, then its slot']}
            align="center"
            height={42}
            on={{ choosing: { slot: { text: ['要放在哪个位置？', 'Which slot?'] } } }}
          />
          <list
            name="list_slot"
            of={ItemEmojiSlot}
            layout="row"
            gap={8}
            align="center"
            selection="none"
            height={92}
            sample={6}
          />
        </column>
      </Card>
      <row height={52} />
      <list
        name="list_look"
        of={ItemRoleLookLine}
        gap={4}
        selection="none"
        grow={1}
        sample={3}
        on={{ choosing: { slot: { alpha: 0.3 } } }}
      />
      <TabList titles={['UI_describe_79', 'UI_describe_80']} />
      {/* Last, so that it unfolds over the list. */}
      <ItemRolePrompt name="item_prompt" center="x" top={216} />
    </Page>
    <loader name="loader_lifted" left={0} top={0} width={150} height={150} touchable={false} hidden />
  </>,
)
