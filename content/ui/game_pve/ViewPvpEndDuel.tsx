import { component } from '#views'
import { theme } from '../../theme'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { EndButtons, endPages, endStart } from '../theme/endings'
import { Backdrop } from '../theme/Page'
import { Quiet } from '../theme/texts'
import { ItemPvpEndBanner } from './ItemPvpEndBanner'
import { ItemPvpEndConsolation } from './ItemPvpEndConsolation'
import { ItemPvpEndDuelResult } from './ItemPvpEndDuelResult'
import { ItemPvpEndLogPanel } from './ItemPvpEndLogPanel'

/** The end of a duel between friends: nothing is won but the honour, and what events give. */
export const ViewPvpEndDuel = component(
  {
    ...theme.stage,
    clip: true,
    controllers: endPages,
    transitions: { start: endStart('result_other', 'result_me') },
  },
  <>
    <Backdrop name="night" />
    <column center width={600} height={1136} padding={[90, 0, 0, 0]} gap={16}>
      <ItemPvpEndBanner name="item_banner" margin={[0, 0, 40, 0]} />
      <ItemPvpEndDuelResult name="result_other" pages={{ camp_type: 'other side' }} />
      <ItemPvpEndDuelResult name="result_me" />
      <Quiet
        name="text_other_show_id"
        sample={['对手ID：10482913', 'Rival ID: 10482913']}
        size={18}
        align="center"
        height={26}
      />
      <ButtonSecond
        name="btn_again"
        title={['如何再战', 'How to rematch']}
        center="x"
        bottom={132}
        width={240}
      />
      <EndButtons />
    </column>
    <ItemPvpEndConsolation name="item_event" right={16} top={30} />
    <ItemPvpEndLogPanel name="ItemLogPanel" left={150} top={12} />
  </>,
)
