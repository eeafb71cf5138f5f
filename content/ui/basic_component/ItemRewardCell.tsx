import { type Children, component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { CellCount, PrizeSlot, rewardStates, shakePrize } from '../theme/cells'
import { Note } from '../theme/texts'

/** `more` lies on top of the cell. */
export const rewardCell = (more?: Children) =>
  component(
    {
      width: theme.cell.size,
      height: 118,
      controllers: { state: rewardStates, special: ['usual', 'highlighted', 'for taking part'] },
      transitions: { shake: shakePrize() },
      sample: [
        {},
        { pages: { state: 'can be claimed', special: 'highlighted' } },
        { pages: { state: 'claimed' } },
      ],
    },
    <column>
      <PrizeSlot>
        <CellCount />
        {/* No gold frame: that is worn only by what can be claimed. */}
        <image
          left={-8}
          top={-10}
          src={icon('star', 36)}
          touchable={false}
          show={{ special: 'highlighted' }}
        />
        <image
          left={-8}
          top={-10}
          src={icon('admission-tickets', 40)}
          touchable={false}
          show={{ special: 'for taking part' }}
        />
      </PrizeSlot>
      <Note name="txt_info" sample="5%" size={18} align="center" height={26} />
      <graph name="click" fill />
      {more}
    </column>,
  )

/** One reward: item cell with count, caption and state; page 0 of state is the plain cell. */
export const ItemRewardCell = rewardCell()
