import { component } from '#views'
import { PrizeSlot, rewardStates, shakePrize } from '../theme/cells'
import { Note } from '../theme/texts'

/** What so many minutes of a chapter bring. */
export const ItemRoguelikeReward = component(
  {
    width: 170,
    height: 122,
    controllers: { state: rewardStates },
    transitions: {
      shine: { auto: -1, page: ['state', 'can be claimed'], steps: shakePrize({ ms: 900 }) },
    },
  },
  <column align="center">
    <PrizeSlot />
    <Note
      name="txt_info"
      sample={['生存2分钟', 'Survive 2 min']}
      size={20}
      align="center"
      width={170}
      height={30}
    />
    <graph name="click" fill />
  </column>,
)
