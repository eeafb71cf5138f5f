import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Amount } from '../theme/Amount'
import { BtnBuyAgain } from './BtnBuyAgain'

const pages = ['confirm', 'with flaunt', 'with buy again', 'with both'] as const
const flaunting = { btn_num: [pages[1], pages[3]] }

/** The buttons below rewards: flaunt, buy again, confirm. */
export const ItemConfirmShare = component(
  {
    width: 620,
    height: 84,
    passThrough: true,
    controllers: { btn_num: pages, isgetsharereward: ['share reward shown', 'no share reward'] },
    sample: pages.map(btn_num => ({ pages: { btn_num } })),
  },
  <row live justify="center" align="center" gap={10}>
    <stack width={170} height={76} show={flaunting}>
      <ButtonSecond name="btn_flaunt" title={['炫耀', 'Show off']} width={170} />
      <Amount
        held
        icon="loader_share_reward"
        text="txt_share_num"
        picture={icon('gem-stone')}
        sample="x20"
        size={20}
        width={110}
        height={36}
        right={-6}
        top={-26}
        touchable={false}
        show={{ isgetsharereward: 'share reward shown' }}
      />
    </stack>
    <BtnBuyAgain name="btn_buy" show={{ btn_num: [pages[2], pages[3]] }} />
    <ButtonMain name="btn_confirm" title="common_ensure" />
  </row>,
)
