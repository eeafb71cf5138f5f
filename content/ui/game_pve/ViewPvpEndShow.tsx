import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { ButtonMain } from '../basic_component/ButtonMain'
import { endStart } from '../theme/endings'
import { Backdrop } from '../theme/Page'
import { results } from '../theme/results'
import { Caption } from '../theme/texts'

/** The plain result of a tutorial battle. */
export const ViewPvpEndShow = component(
  {
    width: 640,
    height: 1136,
    clip: true,
    controllers: { state_result: results },
    transitions: { show: endStart('text_word') },
  },
  <>
    <Backdrop name="deep" />
    <column center width={640} height={1136}>
      <image
        center="x"
        top={-40}
        src={rays('#7fa4ff')}
        width={880}
        height={880}
        show={{ state_result: 'won' }}
      />
      <graph name="itemResult" left={320} top={400} width={1} height={1} />
      <Caption
        name="text_word"
        center="x"
        top={640}
        width={540}
        height={150}
        size={32}
        sample="guide_level_win_3"
      />
      <ButtonMain name="btn_ensure" title="common_ensure" center="x" bottom={170} width={320} height={84} />
    </column>
  </>,
)
