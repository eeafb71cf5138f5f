import { type ComponentSource, component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemChatBubble } from '../game_chat/ItemChatBubble'
import { ItemChatMainShareFightRoom } from '../game_chat/ItemChatMainShareFightRoom'
import { Quiet } from './texts'

const WIDTH = 608
const BESIDE_HEAD = 104
const BODY = 430
const TOP = 42

/** What a player has said, beside their head. Code fits bubble and row to the text. */
export function chatLine(side: 'left' | 'right'): ComponentSource {
  const at = (offset: number, width: number) => ({
    left: side === 'left' ? offset : WIDTH - offset - width,
    width,
  })
  const body = at(BESIDE_HEAD, BODY)
  const text = { kind: 'text' }
  return component(
    {
      width: WIDTH,
      height: 112,
      controllers: { kind: ['text', 'emoji', 'room'] },
      sample: [{}, { pages: { kind: 'emoji' } }],
    },
    <>
      <ItemHead name="item_head" {...at(8, 84)} top={10} />
      <row live {...body} top={4} height={34} gap={6} justify={side === 'left' ? 'start' : 'end'}>
        <loader name="loader_level" width={34} height={34} sample={icon('trophy', 34)} />
        <Quiet name="txt_name" sample="小火龙勇士" size={22} color={theme.colours.white} />
        <ItemGender name="item_gender" />
        <Quiet name="txt_sociaty" sample="星辰公会" size={19} />
      </row>
      <Quiet
        name="txt_age"
        sample={['3天前', '3d ago']}
        size={18}
        align="center"
        {...at(BESIDE_HEAD + BODY, 72)}
        top={8}
        height={28}
      />
      <ItemChatBubble name="item_bubble" {...body} top={TOP} show={text} />
      <text
        name="txt_content"
        sample={['有人一起合作吗？', 'Anyone up for co-op?']}
        left={body.left + 22}
        top={TOP + 14}
        width={BODY - 44}
        fit="height"
        size={25}
        color={theme.colours.ink}
        show={text}
      />
      <loader
        name="loader_expression"
        {...at(BESIDE_HEAD, 96)}
        top={TOP}
        height={96}
        sample={icon('face-with-tears-of-joy', 96)}
        show={{ kind: 'emoji' }}
      />
      <ItemChatMainShareFightRoom name="item_room" {...body} top={TOP} show={{ kind: 'room' }} />
    </>,
  )
}
