import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ClaimButton, claimLooks, ItemSlot, paleWhenClaimed } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ButtonTaskSwap } from './ButtonTaskSwap'

/** A daily task or an achievement: an `ItemTask` with a name, points, and a way to swap it. */
export const ItemTaskAchievement = component(
  {
    width: 540,
    height: 124,
    controllers: {
      state: ['open', 'can be claimed', 'claimed'],
      unlock: ['unlocked', 'locked'],
      way: ['none', 'leads somewhere'],
      random: ['fixed', 'can be swapped'],
    },
    sample: [
      { pages: { way: 'leads somewhere', random: 'can be swapped' } },
      { pages: { state: 'can be claimed' } },
      { pages: { unlock: 'locked' } },
    ],
  },
  <Card row fill gap={12} padding={[8, 14, 16, 14]} looks={claimLooks}>
    <ItemSlot on={paleWhenClaimed} />
    <column grow={1} gap={2}>
      <row gap={6} height={32}>
        <loader name="loader_icon" width={32} height={32} sample={icon('trophy', 32)} />
        <Heading name="txt_title" sample={['常胜将军', 'Monster hunter']} size={24} grow={1} height={32} />
      </row>
      <Note name="txt_info" sample={['赢得3场对战', 'Defeat 50,000 monsters']} size={20} height={28} />
      <stack height={30} align="stretch">
        <ProgressCommon name="progress" height={30} sample={{ title: '2/3' }} show={{ unlock: 'unlocked' }} />
        <Note
          name="txt_lock"
          sample={['需要达到3级', 'Reach level 3']}
          size={20}
          height={30}
          show={{ unlock: 'locked' }}
        />
      </stack>
      <ButtonTaskSwap
        name="btn_refresh"
        right={-6}
        top={-8}
        show={{ state: 'open', random: 'can be swapped' }}
      />
    </column>
    <column width={136} height={100} gap={2} align="center" justify="center">
      <row live justify="center" gap={2} width={136} height={26}>
        <loader name="loader_points" width={26} height={26} sample={icon('fire', 26)} />
        <Note name="txt_points" sample="+20" size={20} />
      </row>
      <stack width={136} height={72}>
        <ButtonSecond
          name="btn_goto"
          title="common_tips_goto"
          width={136}
          height={72}
          show={{ state: 'open', way: 'leads somewhere', unlock: 'unlocked' }}
        />
        <image src={icon('locked', 56)} show={{ state: 'open', unlock: 'locked' }} />
        <ClaimButton name="btn_get" width={136} height={72} />
      </stack>
    </column>
  </Card>,
)
