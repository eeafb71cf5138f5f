import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { ItemSlot } from '../theme/cells'
import { riseAndFade, wiggle } from '../theme/motion'
import { Caption } from '../theme/texts'

const dining = ['dining', 'dining later']
const seated = { state: ['waiting', 'served', ...dining] }

/** Neighbours take their bites in turn. */
const bites = (page: string, at: number) => ({
  auto: -1,
  page: ['state', page] as [string, string],
  steps: [
    { child: 'txt_pop', property: 'alpha' as const, at: 0, ms: 0, to: [0] },
    ...wiggle({ child: 'role', at }),
    ...riseAndFade({ child: 'txt_pop', at, ms: 1000 }),
    { child: 'txt_pop', property: 'move' as const, at: 2000, ms: 0, to: [0, 0] },
  ],
})

/** A seat at the table. */
export const ItemPerson = component(
  {
    width: 120,
    height: 220,
    passThrough: true,
    controllers: { state: ['empty', ...seated.state], self: ['other', 'me'] },
    transitions: { show: bites('dining', 0), show_later: bites('dining later', 1000) },
  },
  <>
    <image src={icon('chair', 110)} center="x" bottom={10} alpha={0.7} show={{ state: 'empty' }} />
    <ItemRoleFigure name="role" center="x" bottom={0} show={seated} />
    <Caption
      name="txt_name"
      sample="小火龙勇士"
      size={19}
      left={-4}
      right={-4}
      top={0}
      height={28}
      show={seated}
      on={{ self: { me: { color: theme.tints.gold[0] } } }}
    />
    <Caption
      name="txt_pop"
      sample="+188"
      size={28}
      color={theme.tints.green[0]}
      left={0}
      right={0}
      top={60}
      height={38}
      show={{ state: dining }}
    />
    {/* Over the hair: it leaves the face free, and the table hides what is lower. */}
    <ItemSlot name="prize" center="x" top={26} width={50} height={50} show={{ state: 'served' }} />
  </>,
)
