import { component } from '#views'
import { theme } from '../../theme'
import { DropList } from '../theme/lists'
import { Caption } from '../theme/texts'

/** Room for three prizes, which are drawn smaller than elsewhere. */
const SCALE = 0.75
const HEIGHT = theme.cell.size * 3 + 2 * 8

/** What events give for a battle that brings nothing else. */
export const ItemPvpEndConsolation = component(
  { width: 120, height: 34 + HEIGHT * SCALE },
  <column fill gap={4} align="center">
    <Caption text={['活动奖励', 'Event reward']} size={20} width={120} height={30} align="center" />
    <stack height={HEIGHT * SCALE}>
      <DropList
        name="list_prize"
        center
        layout="column"
        width={theme.cell.size}
        height={HEIGHT}
        scale={SCALE}
        sample={3}
      />
    </stack>
  </column>,
)
