import { component, type GraphProps } from '#views'
import { card } from '../../art/frames'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { NamedDropList } from '../theme/namedDrops'
import { Foot } from '../theme/Page'
import { Title } from '../theme/texts'

const Ground = (props: GraphProps) => (
  <graph left={0} right={0} radius={36} color={theme.colours.night} opacity={0.94} {...props} />
)

/** The end of a level: won or lost, its reward, and the ways on. */
export const ViewMiniGameEnd = component(
  { width: 600, height: 880, controllers: { state_result: ['won', 'lost'], next: ['next', 'none'] } },
  <column fill live justify="center" align="center" gap={20}>
    <Ground top={0} bottom={0} show={{ state_result: 'won' }} />
    <Ground top={150} bottom={150} show={{ state_result: 'lost' }} />
    <stack height={330}>
      <ItemBoneBase name="item_bone" />
    </stack>
    <Title
      size={56}
      width={560}
      text={['闯关成功', 'Level cleared']}
      on={{ state_result: { lost: { text: ['再试一次吧', 'Try again'] } } }}
    />
    <group name="group_reward" padding={[12, 16, 14, 16]}>
      <image fill src={card()} />
      <NamedDropList width={468} align="center" />
    </group>
    <ButtonMain name="btn_next" title={['第2关', 'Level 2']} width={320} show={{ next: 'next' }} />
    <Foot>
      <ButtonSecond name="btn_back" title={['返回', 'Back']} />
      <ButtonSecond name="btn_restart" title={['重玩', 'Replay']} />
    </Foot>
  </column>,
)
