import { component } from '#views'
import { theme } from '../../theme'
import { ClaimButton, claimLooks, trackStates } from '../theme/cells'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Count, Heading } from '../theme/texts'

/** A round and its prizes. A partner comes only by chance. */
export const ItemTreasureHuntTotalPrize = component(
  {
    width: 540,
    height: 124,
    controllers: { state: trackStates, rate: ['sure', 'with a partner'], is_first: ['later', 'first'] },
  },
  <stack fill>
    {[90, 440].map(left => (
      <graph
        key={`${left}`}
        left={left}
        top={-14}
        width={10}
        height={22}
        color={theme.colours.nightDeep}
        opacity={0.45}
        show={{ is_first: 'later' }}
      />
    ))}
    <Card row fill padding={[6, 16, 14, 18]} looks={claimLooks}>
      <Heading name="txt_round" sample={['第12层', 'Floor 12']} width={130} height={44} />
      <stack width={200}>
        <DropList width={200} />
        <Count
          text={['概率', 'Chance']}
          left={100}
          top={-6}
          width={92}
          height={28}
          align="center"
          touchable={false}
          show={{ rate: 'with a partner' }}
        />
      </stack>
      <stack grow={1}>
        <ClaimButton width={140} />
      </stack>
    </Card>
  </stack>,
)
