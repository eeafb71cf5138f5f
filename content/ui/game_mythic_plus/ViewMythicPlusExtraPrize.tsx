import { component, type Label } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Card, Panel } from '../theme/Panel'
import { Heading } from '../theme/texts'

const Choice = ({ name, title, look }: { name: string; title: Label; look?: 'warm' }) => (
  <Card look={look} gap={6} padding={[12, 16, 18, 16]}>
    <Heading text={title} size={24} height={38} />
    <row gap={12}>
      <DropList name={`list_${name}`} grow={1} />
      <ButtonMain name={`btn_${name}`} title={['领取', 'Claim']} width={160} />
    </row>
  </Card>
)

/** A treasure, or the one that was rolled in its place. */
export const ViewMythicPlusExtraPrize = component(
  {},
  <Panel tint="gold" titleName="txt_title" sample="mythic_plus_treasure_priview_max_title">
    <Choice name="current" title={['原来的', 'Original']} />
    <Choice name="extra" title={['重抽的', 'Rerolled']} look="warm" />
    <Foot>
      <ButtonSecond name="btn_refresh" width={320} />
    </Foot>
  </Panel>,
)
