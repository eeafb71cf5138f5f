import { component } from '#views'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonUnionHead } from './ButtonUnionHead'
import { ButtonUnionTab } from './ButtonUnionTab'

const tabs = [
  ['chat', 'speech-balloon', ['聊天', 'Chat']],
  ['battle', 'crossed-swords', ['公会战', 'War']],
  ['shop', 'shopping-bags', ['商店', 'Shop']],
  ['bargain', 'scissors', ['砍价', 'Bargain']],
  ['feast', 'pot-of-food', ['宴会', 'Feast']],
  ['matchWar', 'stadium', ['永恒回响', 'Echo']],
] as const

/** The guild's name over the tabs that it offers. */
export const ViewUnionTab = component(
  { width: 608, height: 184 },
  <column fill gap={6}>
    <ButtonUnionHead name="click_union_detailed" />
    <stack height={94} align="stretch">
      <image fill src={groove()} />
      <row live left={4} right={4} top={5} bottom={5} gap={4} justify="center">
        {tabs.map(([name, picture, title]) => (
          <ButtonUnionTab name={`btn_${name}`} icon={icon(picture, 46)} title={title} />
        ))}
      </row>
    </stack>
  </column>,
)
