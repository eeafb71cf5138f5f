import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Note } from '../theme/texts'

const { colours, tints } = theme
const WIDTH = 516

/** A plain notice: a line on top and the text below it, or that there is none. */
export const ItemPutong = component(
  {
    width: WIDTH,
    height: 480,
    scroll: 'vertical',
    controllers: {
      hideTop: ['top line shown', 'top line hidden'],
      state: ['notice shown', 'empty-notice text shown'],
    },
    sample: [{}, { pages: { hideTop: 'top line hidden', state: 'empty-notice text shown' } }],
  },
  <>
    <column live left={0} top={0} width={WIDTH} gap={12}>
      <richtext
        name="txt_top"
        size={28}
        color={tints.blue[2]}
        fit="height"
        width={WIDTH}
        sample={['亲爱的玩家：', 'Dear players,']}
        show={{ hideTop: 'top line shown' }}
      />
      <richtext
        name="txt_bottom"
        size={26}
        color={colours.ink}
        fit="height"
        lineGap={8}
        width={WIDTH}
        sample={[
          '服务器将于今晚十点开放，感谢你的耐心等待。',
          'The servers open at ten tonight. Thank you for waiting.',
        ]}
        show={{ state: 'notice shown' }}
      />
    </column>
    <column center gap={12} align="center" show={{ state: 'empty-notice text shown' }}>
      <image src={icon('open-mailbox-with-lowered-flag', 120)} />
      <Note name="txt_noNotice" size={26} align="center" width={400} sample="UI_describe_73" />
    </column>
  </>,
)
