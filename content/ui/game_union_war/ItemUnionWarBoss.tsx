import { button } from '#views'
import { glow } from '../../art/backgrounds'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ProgressNum } from '../basic_component/ProgressNum'
import { Caption, Lacking } from '../theme/texts'

/** One of the war's bosses. */
export const ItemUnionWarBoss = button(
  { width: 608, height: 172, press: 0.98, controllers: { fight: ['calm', 'under attack'] } },
  <row fill gap={16} padding={[6, 24, 14, 16]}>
    <image fill src={banner('purple')} />
    <stack width={150} height={150}>
      <image center src={glow(theme.tints.gold[0])} width={170} height={170} />
      <loader name="loader_boss_icon" width={144} height={144} sample={icon('skull', 144)} />
    </stack>
    <column grow={1} gap={10}>
      <Caption name="txt_name" sample="Lv.3 Bone King" size={32} align={undefined} height={44} />
      <ProgressNum name="progress_bar_hp" pages={{ tint: 'red' }} alignSelf="stretch" />
    </column>
    <image src={mark('right', 36)} />
    <Lacking
      text={['战斗中', 'In battle']}
      size={22}
      right={16}
      top={10}
      width={116}
      height={34}
      show={{ fight: 'under attack' }}
    />
  </row>,
)
