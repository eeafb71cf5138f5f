import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { redPoint } from '../../art/marks'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ItemHead } from '../basic_component/ItemHead'
import { Card } from '../theme/Panel'
import { RelationMark, relations } from '../theme/people'
import { Body, Count } from '../theme/texts'

const talk = { state: 'private' }

/** A public channel or a conversation, in the drawer. */
export const ItemChatChannel = component(
  {
    width: 380,
    height: 116,
    controllers: {
      state: ['public', 'private'],
      choose: ['other', 'chosen'],
      unread: ['read', 'unread'],
      apprentice: relations,
    },
    sample: [{ pages: { choose: 'chosen' } }, { pages: { ...talk, unread: 'unread', apprentice: 'master' } }],
  },
  <Card fill row padding={[10, 8, 16, 14]} looks={{ choose: { chosen: { src: card('lit') } } }}>
    <stack>
      <loader
        name="loader_icon"
        width={72}
        height={72}
        sample={icon('crossed-swords', 72)}
        show={{ state: 'public' }}
      />
      <ItemHead name="item_head" show={talk} />
    </stack>
    <column live grow={1} height={80} justify="center" align="start">
      <Body name="txt_name" sample="小火龙勇士" size={24} width={196} height={40} />
      <RelationMark />
    </column>
    <stack left={72} top={2} show={{ unread: 'unread' }}>
      <image src={redPoint(38)} />
      <Count name="txt_unread" sample="12" size={18} align="center" width={38} height={30} />
    </stack>
    <graph name="click" fill />
    <ButtonClose name="btn_delete" scale={0.8} show={talk} />
  </Card>,
)
