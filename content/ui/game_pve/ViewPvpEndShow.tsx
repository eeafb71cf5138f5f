import { component } from '#views'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { endStart } from '../theme/endings'
import { Backdrop } from '../theme/Page'
import { results } from '../theme/results'
import { Caption } from '../theme/texts'
import { ItemPvpEndBanner } from './ItemPvpEndBanner'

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
    <Backdrop name="night" />
    <column center width={640} height={1136}>
      <ItemPvpEndBanner name="item_banner" center="x" top={220} />
      <Caption
        name="text_word"
        center="x"
        top={570}
        width={540}
        height={150}
        size={32}
        color={theme.tints.gold[0]}
        on={{ state_result: { lost: { color: theme.colours.white } } }}
        sample="guide_level_win_3"
      />
      <ButtonMain name="btn_ensure" title="common_ensure" center="x" bottom={170} width={320} height={84} />
    </column>
  </>,
)
