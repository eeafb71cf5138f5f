import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonRight } from '../basic_component/ButtonRight'
import { Caption, Title } from '../theme/texts'
import { ItemGuideLevel } from './ItemGuideLevel'

/** The levels of the tutorial, to be played in their order. */
export const ViewGuideLevel = component(
  { width: 640, height: 1136 },
  <column center width={640} height={1136} padding={[70, 20, 70, 20]} align="center">
    <Caption text={['新手训练', 'Training']} size={30} height={44} width={560} />
    <Title name="t_name" size={54} width={580} height={80} sample="guide_level_name_3" />
    <stack width={600} height={400}>
      <image center src={glow(undefined, 240)} width={460} height={460} />
      <loader name="loader_icon" width={300} height={300} sample={icon('panda', 300)} />
      <ButtonLeft name="btn_before" left={0} center="y" />
      <ButtonRight name="btn_next" right={0} center="y" />
    </stack>
    <Caption name="txt_desc" size={28} width={580} height={60} sample="guide_level_desc_3" />
    {/* The coach's arrow stands over the button. */}
    <column grow={1}>
      <list
        name="list_level"
        of={ItemGuideLevel}
        layout="row"
        gap={12}
        scroll={false}
        selection="none"
        width={576}
        height={180}
        sample={3}
      />
    </column>
    <ButtonMain name="btn_confirm" title={['开始', 'Start']} width={360} height={100} />
  </column>,
)
