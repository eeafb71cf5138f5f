import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { Foot } from '../theme/Page'
import { Card, Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemGameRollHero } from './ItemGameRollHero'

/** The choice of a hero before a level of the roll game. */
export const ViewGameRollChoose = component(
  { width: 600, height: 760 },
  <Panel fill titleName="txt_level" sample={['第12关', 'Level 12']}>
    <Card grow={1} align="center" look="lit">
      <stack grow={1}>
        <ItemBoneBase name="item_bone" center="x" bottom={-40} scale={1.9} />
      </stack>
      <Heading name="txt_name" size={36} width={480} align="center" sample="hero_name_140026" />
      <Body name="txt_info" width={500} height={70} align="center" sample="roll_info_140030" />
    </Card>
    <list
      name="list_hero"
      of={ItemGameRollHero}
      layout="row"
      gap={8}
      align="center"
      height={112}
      scroll={false}
      selection="none"
      sample={5}
    />
    <Foot live>
      <ButtonSecond name="btn_test" title={['测试', 'Test']} width={120} hidden />
      <ButtonMain name="btn_fight" title={['出战', 'Fight']} width={280} />
    </Foot>
  </Panel>,
)
