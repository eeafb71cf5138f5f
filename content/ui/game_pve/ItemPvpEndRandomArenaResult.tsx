import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Medals, PlayerSide, resultPages, WornGem } from '../theme/results'
import { Caption, Count } from '../theme/texts'

/** How an arena's battle ended for one player. No trophies change hands. */
export const ItemPvpEndRandomArenaResult = component(
  { width: 600, height: 200, controllers: resultPages },
  <>
    <PlayerSide />
    <row live left={246} top={56} width={124} height={34} gap={4}>
      <image src={icon('trophy', 30)} />
      <Caption name="txt_score" sample="1286" size={24} />
    </row>
    <WornGem />
    <graph name="itemResult" right={76} top={58} width={1} height={1} scale={0.4} />
    <Count
      text={['胜率', 'Win rate']}
      size={20}
      align="center"
      right={16}
      top={108}
      width={124}
      height={26}
    />
    <Caption
      name="txt_rate"
      sample="100%"
      size={34}
      color={theme.tints.gold[0]}
      right={16}
      top={134}
      width={124}
      height={42}
    />
    <Medals />
  </>,
)
