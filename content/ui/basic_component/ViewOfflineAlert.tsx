import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ButtonMain } from './ButtonMain'

/** Notice of the play-time and under-age rules; the second button leads to the real-name check. */
export const ViewOfflineAlert = component(
  {
    width: 580,
    height: 520,
    controllers: { button_show: ['confirm and real-name button', 'confirm only'] },
    sample: [{}, { pages: { button_show: 'confirm only' } }],
  },
  <Panel fill title="common_tips_title" close={false}>
    <Heading name="txt_warn" sample="健康游戏提示" align="center" height={40} />
    <Body
      name="txt_content"
      sample="未成年人仅可在周五、周六、周日和法定节假日的 20 时至 21 时登录游戏。"
      align="center"
      grow={1}
    />
    <row live justify="center" gap={20} height={76}>
      <ButtonMain
        name="btn_rewrite"
        title="UI_describe_16"
        show={{ button_show: 'confirm and real-name button' }}
      />
      <ButtonMain name="btn_ensure" title="common_ensure" />
    </row>
  </Panel>,
)
