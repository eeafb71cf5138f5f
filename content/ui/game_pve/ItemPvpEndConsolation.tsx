import { component } from '#views'
import { theme } from '../../theme'
import { DropList } from '../theme/lists'
import { Caption } from '../theme/texts'

/** Beside two whole prizes, so much of the next shows that it fades out. */
const HEIGHT = theme.cell.size * 2 + 8 + 30

/** What events give for a battle that brings nothing else. */
export const ItemPvpEndConsolation = component(
  { width: 120, height: 34 + HEIGHT },
  <column fill gap={4} align="center">
    <Caption text={['活动奖励', 'Event prize']} size={20} width={120} height={30} align="center" />
    <DropList name="list_prize" layout="column" width={theme.cell.size} height={HEIGHT} sample={1} />
  </column>,
)
