import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { battleBars, battleField } from '../theme/battle'
import { Clock } from '../theme/Clock'
import { Count } from '../theme/texts'
import { ProgressUnionBossBlood } from './ProgressUnionBossBlood'

/** The block of a battle against a great boss: its lives, and the time that is left. */
export const ItemUnionBossInfo = component(
  { ...theme.stage, passThrough: true },
  <>
    <Clock picture="alarm-clock" />
    <stack {...battleField} touchable={false}>
      <row center="x" top={battleBars.top + 8} width={480} height={56} gap={8} padding={[0, 16, 0, 6]}>
        <image fill src={capsule()} />
        <loader name="loader_icon" width={56} height={56} sample={icon('ogre', 56)} />
        <ProgressUnionBossBlood name="progress_blood" grow={1} />
        <Count name="text_life_num" sample="x20" size={28} width={60} />
      </row>
    </stack>
  </>,
)
