import { component } from '#views'
import { Message, Panel } from '../theme/Panel'
import { ButtonMain } from './ButtonMain'
import { ButtonSecond } from './ButtonSecond'

/** Notice of the play-time and under-age rules; the second button leads to the real-name check. */
export const ViewOfflineAlert = component(
  {
    width: 580,
    height: 440,
    controllers: { button_show: ['confirm and real-name button', 'confirm only'] },
    sample: [{}, { pages: { button_show: 'confirm only' } }],
  },
  <Panel fill titleName="txt_warn" title="UI_describe_17" close={false}>
    <Message
      name="txt_content"
      sample={[
        '未成年人仅可在周五、周六、周日和法定节假日的 20 时至 21 时登录游戏。',
        'Players under 18 can only play on Fridays, weekends and public holidays, from 8 to 9 p.m.',
      ]}
    />
    <row live justify="center" gap={20} height={76}>
      <ButtonSecond
        name="btn_rewrite"
        title="UI_describe_16"
        show={{ button_show: 'confirm and real-name button' }}
      />
      <ButtonMain name="btn_ensure" title="common_ensure" />
    </row>
  </Panel>,
)
