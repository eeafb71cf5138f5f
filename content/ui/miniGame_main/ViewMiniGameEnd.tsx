import { component } from '#views'
import { card } from '../../art/frames'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemPvpEndBanner } from '../game_pve/ItemPvpEndBanner'
import { NamedDropList } from '../theme/namedDrops'
import { Backdrop } from '../theme/Page'
import { ButtonRestart } from './ButtonRestart'

/** The end of a level: won or lost, its reward, and the ways on. */
export const ViewMiniGameEnd = component(
  {
    ...theme.stage,
    clip: true,
    controllers: { next: ['next', 'none'] },
    sample: [{}, { pages: { next: 'none' } }],
  },
  <>
    <Backdrop name="night" />
    <column live center width={600} height={900} justify="center" align="center" gap={28}>
      <ItemPvpEndBanner name="item_banner" />
      <group name="group_reward" padding={[12, 16, 2, 16]}>
        <image fill src={card()} />
        <NamedDropList width={468} align="center" />
      </group>
      <ButtonMain
        name="btn_next"
        title={['第2关', 'Level 2']}
        width={320}
        height={84}
        show={{ next: 'next' }}
      />
      <row justify="center" gap={16} height={84}>
        <ButtonSecond name="btn_back" title={['返回', 'Back']} height={84} />
        <ButtonRestart name="btn_restart" title={['重玩', 'Replay']} />
      </row>
    </column>
  </>,
)
