import { component } from '#views'
import { OWN_SCORE } from '../../../src/modules/gameRole/ownScore'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Count, Note } from '../theme/texts'

/** One step of the trophy ladder, and the way to the next. */
export const ItemRoleLevel = component(
  {
    width: 190,
    height: 120,
    controllers: { state_type: ['ahead', 'reached'], state_nextPro: ['ends', 'goes on'] },
  },
  <>
    <ProgressCommon
      name="progerss_value"
      left={78}
      width={122}
      top={34}
      height={26}
      show={{ state_nextPro: 'goes on' }}
    />
    <Count
      name="txt_own"
      sample="2400"
      left={OWN_SCORE.from}
      width={66}
      top={4}
      height={30}
      align={undefined}
      color={theme.tints.gold[0]}
      stroke={[5, theme.colours.night]}
    />
    <loader
      name="loader_icon"
      left={0}
      top={2}
      width={88}
      height={88}
      sample={icon('trophy', 88)}
      on={{ state_type: { ahead: { grayed: true } } }}
    />
    <Count name="txt_level" sample="12" left={2} width={40} top={0} height={28} align={undefined} />
    <Note name="txt_value" sample="2400" left={0} width={88} top={90} height={28} align="center" />
  </>,
)
