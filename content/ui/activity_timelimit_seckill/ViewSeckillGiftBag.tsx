import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { BargainTag, FormerPrice } from '../theme/formerPrice'
import { DropList, TimeLeft } from '../theme/lists'
import { Card, Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ButtonNextBag } from './ButtonNextBag'

const hasNeed = { need: 'next level' }

/** One bag for a hero or its relic. */
export const ViewSeckillGiftBag = component(
  { width: 580, height: 784, controllers: { need: ['complete', 'next level'] }, sample: { pages: hasNeed } },
  <Panel fill tint="red" titleName="txt_title" sample="flash_bag_cards" gap={10}>
    <TimeLeft sample="11:59:59" alignSelf="center" />
    <row justify="between" height={220}>
      <ButtonNextBag name="btn_left_bag" />
      <stack width={220} height={220}>
        <image center src={glow()} width={320} height={320} />
        <loader name="loader_hero" width={200} height={200} sample={icon('penguin', 200)} />
        <graph name="mask_click" fill />
      </stack>
      <ButtonNextBag name="btn_right_bag" />
    </row>
    <Heading name="txt_hero_name" sample={['冰霜企鹅', 'Frost penguin']} align="center" height={38} />
    <row justify="center" gap={12} height={36} show={hasNeed}>
      <Note text={['升级进度', 'Next level']} />
      <ProgressCommon name="bar_num" sample={{ title: '4/20' }} />
    </row>
    <Card look="warm" padding={[14, 16, 22, 16]}>
      <DropList align="center" />
    </Card>
    <column grow={1} justify="end" align="center">
      <stack width={300} height={32}>
        <FormerPrice center="x" />
        <BargainTag name="loader_special" right={10} top={-16} />
      </stack>
      <ButtonPrice name="btn_recharge" forMoney width={300} sample={{ title: '¥6' }} />
    </column>
  </Panel>,
)
