import { component } from '#views'
import { cell } from '../../art/frames'
import { guideLevels } from '../../guide'
import { whole } from '../../skeletons/portrait'
import { type Quality, theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { endStart } from '../theme/endings'
import { Backdrop } from '../theme/Page'
import { results } from '../theme/results'
import { Caption, Count } from '../theme/texts'
import { ItemPvpEndBanner } from './ItemPvpEndBanner'

const [, { prize: second }, { prize: third }] = guideLevels

const Prize = ({ drawing, quality, count }: { drawing: string; quality: Quality; count: number }) => (
  <stack width={132} height={132}>
    <image fill src={cell(quality)} />
    <image center="x" top={12} src={whole(drawing, 92)} />
    <Count text={[`x${count}`, `x${count}`]} size={30} left={4} right={10} bottom={9} height={36} />
  </stack>
)

/** The plain result of a tutorial battle. */
export const ViewPvpEndShow = component(
  {
    width: 640,
    height: 1136,
    clip: true,
    controllers: { state_result: results, prize: ['none', 'second level', 'third level'] },
    transitions: { show: endStart('text_word', 'prizes') },
    sample: [{ pages: { prize: 'second level' } }, { pages: { prize: 'third level' } }],
  },
  <>
    <Backdrop name="night" />
    <column center width={640} height={1136}>
      <ItemPvpEndBanner name="item_banner" center="x" top={220} />
      <Caption
        name="text_word"
        center="x"
        top={550}
        width={540}
        height={90}
        size={32}
        color={theme.tints.gold[0]}
        on={{ state_result: { lost: { color: theme.colours.white } } }}
        sample="guide_level_lost"
      />
      <stack name="prizes" center="x" top={670} width={540} height={132}>
        <row fill gap={24} justify="center" show={{ prize: 'second level' }}>
          <Prize drawing="coin" quality="blue" count={second[0].dropNum} />
          <Prize drawing="man-mage" quality="blue" count={second[1].dropNum} />
        </row>
        <row fill justify="center" show={{ prize: 'third level' }}>
          <Prize drawing="gem-stone" quality="purple" count={third[0].dropNum} />
        </row>
      </stack>
      <ButtonMain name="btn_ensure" title="common_ensure" center="x" bottom={170} width={320} height={84} />
    </column>
  </>,
)
