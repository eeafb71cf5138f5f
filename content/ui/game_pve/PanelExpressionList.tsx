import { component } from '#views'
import { panel } from '../../art/frames'
import { CheckBoxMiddle } from '../basic_component/CheckBoxMiddle'
import { ItemChatWordRender } from './ItemChatWordRender'
import { ItemEmoteChoice } from './ItemEmoteChoice'

/** The own emotes, and the quick words of this kind of battle. Any higher, it would cover the lowest row of the board. */
export const PanelExpressionList = component(
  { width: 620, height: 264, controllers: { num: ['up to 4 emotes', 'more than 4 emotes'] } },
  <column padding={[20, 18, 30, 18]} gap={14}>
    <image fill src={panel()} />
    <row gap={10}>
      <list
        name="list_expression"
        of={ItemEmoteChoice}
        layout="row"
        selection="none"
        gap={2}
        width={406}
        height={66}
        sample={6}
      />
      <CheckBoxMiddle name="btn_mute" title={['屏蔽对方', 'Mute them']} width={168} />
    </row>
    <list
      name="list_word"
      of={ItemChatWordRender}
      layout="grid"
      selection="none"
      scroll={false}
      gap={8}
      width={584}
      height={132}
      sample={6}
    />
  </column>,
)
