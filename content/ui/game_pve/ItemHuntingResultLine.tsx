import { component } from '#views'
import { capsule } from '../../art/frames'
import { theme } from '../../theme'
import { Caption, Count } from '../theme/texts'

/** What one kind of deed has added to a hunt's score. */
export const ItemHuntingResultLine = component(
  { width: 294, height: 52 },
  <row fill padding={[0, 18, 0, 18]}>
    <image fill src={capsule()} />
    <Caption name="txt_info" sample={['怪物 x120', 'Monsters x120']} size={22} align={undefined} grow={1} />
    <Count name="txt_points" sample="+600" size={24} color={theme.tints.gold[0]} width={84} />
  </row>,
)
