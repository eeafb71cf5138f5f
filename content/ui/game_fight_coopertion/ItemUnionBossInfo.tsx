import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { battleBars, battleField } from '../theme/battle'
import { Count } from '../theme/texts'
import { ProgressUnionBossBlood } from './ProgressUnionBossBlood'

/** The block of a battle against a great boss: its lives, and the time that is left. */
export const ItemUnionBossInfo = component(
  { ...theme.stage, passThrough: true },
  <>
    <row right={62} top={8} width={230} height={68} gap={4} padding={[0, 24, 0, 24]} touchable={false}>
      <image fill src={capsule()} />
      <image src={icon('alarm-clock', 42)} />
      <Count name="text_time" grow={1} size={32} align="center" sample="00:45" />
    </row>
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
