import { component } from '#views'
import { card, plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Count, Heading, Note } from '../theme/texts'

const best = { hero_level: 'best hero' }

/** One hero's share of its side's damage. */
export const ItemHeroHurtSummary = component(
  {
    width: 274,
    height: 92,
    controllers: { hero_level: ['ordinary', 'best hero'] },
    sample: [{}, { pages: best }],
  },
  <row fill gap={6} padding={[0, 14, 6, 8]}>
    <image fill src={card()} on={{ hero_level: { 'best hero': { src: card('lit') } } }} />
    <loader name="loader_heroImg" width={70} height={70} sample={icon('ninja', 70)} />
    <column grow={1}>
      <row justify="between">
        <Note name="txt_hurtName" sample="UI_describe_152" size={20} width={92} height={32} />
        <Heading name="txt_hurtPercent_num" sample="100%" size={26} align="right" width={80} height={32} />
      </row>
      <ProgressCommon name="progress_bar" width={176} sample={{ title: '' }} />
    </column>
    <stack left={-6} top={-10} width={64} height={32} show={best}>
      <image fill src={plate('red')} />
      <Count text={['最佳', 'MVP']} size={18} align="center" margin={[0, 0, 4, 0]} />
    </stack>
  </row>,
)
