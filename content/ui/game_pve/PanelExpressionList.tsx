import { component } from '#views'
import { panel } from '../../art/frames'
import { CheckBoxMiddle } from '../basic_component/CheckBoxMiddle'
import { ItemChatWordRender } from './ItemChatWordRender'
import { ItemEmoteChoice } from './ItemEmoteChoice'

/** The own emotes, and the quick words of this kind of battle. */
export const PanelExpressionList = component(
  { width: 580, height: 300, controllers: { num: ['up to 4 emotes', 'more than 4 emotes'] } },
  <column padding={[8, 24, 14, 24]} gap={3}>
    <image fill src={panel()} />
    <list
      name="list_expression"
      of={ItemEmoteChoice}
      layout="row"
      selection="none"
      gap={8}
      width={532}
      height={82}
      sample={6}
    />
    <list
      name="list_word"
      of={ItemChatWordRender}
      layout="grid"
      selection="none"
      scroll={false}
      gap={8}
      width={532}
      height={132}
      sample={6}
    />
    <CheckBoxMiddle name="btn_mute" title={['屏蔽对方', 'Mute them']} width={220} />
  </column>,
)
