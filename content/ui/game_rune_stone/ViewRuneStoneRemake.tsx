import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel, Section } from '../theme/Panel'
import { ItemRuneInfo } from './ItemRuneInfo'
import { ItemRuneStone } from './ItemRuneStone'

/** A stone, what it may become, and the price. */
export const ViewRuneStoneRemake = component(
  {},
  <Panel title="rune_stone_remake_title" tint="purple">
    <ItemRuneInfo name="rune_info" />
    <Section title={['随机变成其中之一', 'Becomes one of these']}>
      <list
        name="list_result"
        of={ItemRuneStone}
        layout="row"
        gap={6}
        selection="none"
        height={92}
        sample={5}
      />
    </Section>
    <Section title={['消耗', 'Cost']}>
      <DropList name="list_cost" />
    </Section>
    <Foot>
      <ButtonMain name="btn_remake" title="rune_stone_remake_title" width={260} />
    </Foot>
  </Panel>,
)
