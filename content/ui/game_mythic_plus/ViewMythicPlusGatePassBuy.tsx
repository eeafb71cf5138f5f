import { component } from '#views'
import { done } from '../../art/marks'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { DropList, TimeLeft } from '../theme/lists'
import { Card, Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const Stage = ({ stage }: { stage: 1 | 2 }) => (
  <Card gap={6} padding={[12, 16, 18, 16]}>
    <Heading text={`mythic_pass_stage${stage}`} height={38} />
    <row gap={12}>
      <DropList name={`list_award${stage}`} grow={1} />
      <stack width={170}>
        <ButtonPrice
          name={`btn_buy${stage}`}
          forMoney
          width={170}
          show={{ [`stage${stage}`]: 'not bought' }}
        />
        <image src={done(60)} show={{ [`stage${stage}`]: 'bought' }} />
      </stack>
    </row>
  </Card>
)

const bought = ['not bought', 'bought']

/** All that the two paid tracks bring. */
export const ViewMythicPlusGatePassBuy = component(
  { controllers: { stage1: bought, stage2: bought } },
  <Panel tint="gold" title={['秘境战令', 'Mythic pass']} gap={10}>
    <TimeLeft alignSelf="center" />
    <Note
      name="txt_levels"
      sample={['升到20级可额外获得，你现在3级', "All this extra by level 20. You're at level 3"]}
      align="center"
      height={32}
    />
    <Stage stage={1} />
    <Stage stage={2} />
    <Card row look="warm" padding={[12, 16, 18, 16]}>
      <Heading text={['两者都买，额外获得', 'Bonus for buying both']} size={24} grow={1} height={70} />
      <DropList name="list_award_up" width={196} />
    </Card>
  </Panel>,
)
