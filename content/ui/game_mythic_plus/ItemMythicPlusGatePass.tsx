import { component } from '#views'
import { card, roundButton } from '../../art/frames'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Caption } from '../theme/texts'
import { freeAlone, trackPages } from '../theme/tracks'
import { ItemMythicPlusGatePassPrize } from './ItemMythicPlusGatePassPrize'

/** Moves the free line to the place of the second. */
export const freeLine = freeAlone(166)

/**
 * A level of the pass, with its free prize and the two paid ones. The way through the levels is gold up to the one reached.
 */
export const ItemMythicPlusGatePass = component(
  {
    width: 608,
    height: 128,
    controllers: { stateCondition: ['unlocked', 'locked', 'reached'], tracks: trackPages },
  },
  <Card
    row
    fill
    gap={0}
    padding={[6, 12, 12, 12]}
    looks={{ stateCondition: { locked: { src: card('dull') }, reached: { src: card('lit') } } }}
  >
    <stack width={86} height={110}>
      <graph
        name="way_here"
        left={38}
        top={0}
        width={10}
        height={55}
        color={theme.tints.gold[1]}
        on={{ stateCondition: { locked: { color: theme.colours.line } } }}
      />
      <graph
        name="way_on"
        left={38}
        top={55}
        width={10}
        height={55}
        color={theme.tints.gold[1]}
        on={{
          stateCondition: { locked: { color: theme.colours.line }, reached: { color: theme.colours.line } },
        }}
      />
      <image
        src={roundButton('gold', 64)}
        on={{ stateCondition: { locked: { src: roundButton('grey', 64) } } }}
      />
      <Caption name="txt_level" sample="12" size={28} width={56} height={40} margin={[0, 0, 6, 0]} />
    </stack>
    {[0, 1, 2].map(track => (
      <stack width={166} {...(track ? { show: { tracks: 'both' } } : { on: freeLine })}>
        <ItemMythicPlusGatePassPrize name={`item_track${track}`} />
      </stack>
    ))}
  </Card>,
)
