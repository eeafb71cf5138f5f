import { component } from '#views'
import { bubble } from '../../art/frames'
import { theme } from '../../theme'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ItemChatInput } from './ItemChatInput'
import { ItemChatWord } from './ItemChatWord'
import { ViewChat } from './ViewChat'

/** The chat between two partners. The upper half of the field stays in sight. */
export const ViewPvpChatMain = component(
  { ...theme.stage },
  <>
    <graph name="mask" fill />
    <column left={0} right={0} bottom={0} height={600} padding={[18, 16, 20, 16]} gap={12}>
      <image left={0} right={0} top={0} bottom={-30} src={bubble()} />
      <ViewChat name="item_chat" grow={1} height={300} />
      <list
        name="list_word"
        of={ItemChatWord}
        layout="grid"
        selection="none"
        scroll={false}
        gap={8}
        height={132}
        sample={6}
      />
      <ItemChatInput name="group_send" />
      <ButtonClose name="btn_close" right={8} top={-34} />
    </column>
  </>,
)
