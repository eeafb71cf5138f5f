import { component } from '#views'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ClaimButton, claimLooks, ItemSlot, paleWhenClaimed } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

const BUTTON = 184

/** A task whose prize a video doubles. */
export const ItemChristmasTask = component(
  {
    width: 608,
    height: 134,
    controllers: { state: ['open', 'can be claimed', 'can be doubled', 'claimed'] },
    sample: [
      { btn_goto: { title: 'activity_christmas_info_text3' } },
      { pages: { state: 'can be doubled' } },
    ],
  },
  <Card row fill padding={[10, 16, 18, 16]} looks={claimLooks}>
    <ItemSlot on={paleWhenClaimed} />
    <column live grow={1} gap={6} justify="center">
      <Heading name="txt_info" sample={['赢得2场对战', 'Win 2 versus battles']} size={24} height={40} />
      <ProgressCommon name="progress_task" height={30} alignSelf="start" show={{ state: 'open' }} />
    </column>
    <stack width={BUTTON}>
      <ButtonSecond name="btn_goto" width={BUTTON} show={{ state: 'open' }} />
      <ClaimButton width={BUTTON} />
      <ButtonAd name="btn_ad" title={['再领', 'Again']} width={BUTTON} show={{ state: 'can be doubled' }} />
    </stack>
  </Card>,
)
