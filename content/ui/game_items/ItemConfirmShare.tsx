import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Count } from '../theme/texts'
import { BtnBuyAgain } from './BtnBuyAgain'

const pages = ['confirm', 'with flaunt', 'with buy again', 'with both'] as const
const flaunting = { btn_num: [pages[1], pages[3]] }

/** The buttons below rewards: flaunt, buy again, confirm. */
export const ItemConfirmShare = component(
  {
    width: 620,
    height: 104,
    passThrough: true,
    controllers: { btn_num: pages, isgetsharereward: ['share reward shown', 'no share reward'] },
    sample: pages.map(btn_num => ({ pages: { btn_num } })),
  },
  <row live justify="center" align="center" gap={10}>
    <stack width={170} height={76} show={flaunting}>
      <ButtonSecond name="btn_flaunt" title={['炫耀', 'Show off']} width={170} />
      <row
        width={96}
        height={36}
        right={-6}
        top={-20}
        gap={2}
        padding={[0, 8, 0, 10]}
        touchable={false}
        show={{ isgetsharereward: 'share reward shown' }}
      >
        <image fill src={plate('red')} />
        <loader name="loader_share_reward" width={26} height={26} sample={icon('gem-stone')} />
        <Count name="txt_share_num" sample="x20" align="center" grow={1} height={28} />
      </row>
    </stack>
    <BtnBuyAgain name="btn_buy" show={{ btn_num: [pages[2], pages[3]] }} />
    <ButtonMain name="btn_confirm" title="common_ensure" />
  </row>,
)
