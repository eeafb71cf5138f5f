import { label } from '#views'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ClaimButton, claimLooks, paleWhenClaimed } from '../theme/cells'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const waiting = { state: 'can be claimed' }

/** A weekly treasure, or a prize of the card. */
export const ItemMythicPlusPrize = label(
  {
    width: 540,
    height: 186,
    controllers: { state: ['none', 'locked', 'can be claimed', 'claimed'] },
    sample: { pages: waiting },
  },
  <Card fill gap={4} padding={[8, 16, 18, 16]} looks={claimLooks}>
    <row height={60}>
      <Heading name="title" size={26} grow={1} height={40} />
      <stack width={250} height={58} show={waiting}>
        <ButtonSecond name="btn_refresh" width={250} height={58} />
      </stack>
    </row>
    <row gap={12} grow={1}>
      <DropList grow={1} on={paleWhenClaimed} />
      <stack width={160}>
        <ClaimButton width={160} />
        <image src={icon('locked', 56)} show={{ state: 'locked' }} />
      </stack>
    </row>
    <Note
      name="txt_none"
      text={['上周没有获得', 'Not earned last week']}
      size={24}
      align="center"
      left={20}
      right={20}
      bottom={44}
      height={50}
      show={{ state: 'none' }}
    />
  </Card>,
)
