import { component } from '#views'
import { theme } from '../../theme'
import { DropList } from '../theme/lists'
import { Caption } from '../theme/texts'

/** Prizes are drawn smaller than elsewhere. On days of many events there are five or six. */
const SCALE = 0.75
const GAP = 8
const roomFor = (cells: number) => (theme.cell.size + GAP) * cells - GAP
const WIDTH = roomFor(2)
const HEIGHT = roomFor(3)

/** What a battle brings that has no page for its rewards. */
export const ItemPvpEndConsolation = component(
  { width: WIDTH * SCALE, height: 34 + HEIGHT * SCALE },
  <column fill gap={4} align="center">
    <Caption text={['奖励', 'Reward']} size={20} width={WIDTH * SCALE} height={30} align="center" />
    <stack height={HEIGHT * SCALE}>
      <DropList
        name="list_prize"
        center
        layout="grid"
        align="center"
        gap={GAP}
        width={WIDTH}
        height={HEIGHT}
        scale={SCALE}
        sample={5}
      />
    </stack>
  </column>,
)
