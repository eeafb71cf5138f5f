import { component } from '#views'
import { theme } from '../../theme'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { battleField, strips } from '../theme/battle'
import { ItemDamageSecond } from './ItemDamageSecond'

/** The own strip begins with the chat's buttons, and ends with the kills. */
const BESIDE_THE_CHAT = 312

const Strip = ({ side, top }: { side: 'me' | 'other'; top: number }) => (
  <>
    <ItemDamageSecond name={`item_damageSecond_${side}`} left={66} top={top + 6} />
    <ProgressCommon
      name={`progress_boss_${side}`}
      left={BESIDE_THE_CHAT}
      top={top + 4}
      width={160}
      pages={{ tint: 'red' }}
      sample={{ title: '2800' }}
      show={{ bossBloodShow: 'boss bars shown' }}
    />
  </>
)

/** What is written below the squares of both boards in a versus battle. It is as large as the field, and lies on it. */
export const ItemBoardStrips = component(
  {
    width: theme.stage.width,
    height: theme.tallest,
    controllers: { bossBloodShow: ['no boss bars', 'boss bars shown'] },
    sample: { pages: { bossBloodShow: 'boss bars shown' } },
  },
  <stack {...battleField}>
    <Strip side="other" top={strips.other} />
    <Strip side="me" top={strips.own} />
  </stack>,
)
