/*
 * Puts the optional lines and the buttons under a list of gains that the shared Gains layout
 * provides under the name list_hero. The experience line, the share reward and the share buttons
 * each follow a controller, while btn_confirm has no condition and stays on every page, so the
 * player can always go on. The live rows centre themselves again when a text or picture in them
 * changes its width.
 */
import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { RebateTip, rebatePages } from '../theme/chests'
import { Gains } from '../theme/gains'
import { Caption, Quiet } from '../theme/texts'

/**
 * Shared by the reward line and the button row, so that a reward is not promised without buttons
 * to earn it. The line also needs 'share reward shown'; the buttons stay without it.
 */
const sharing = { btn_num: 'with share buttons' }

/** All that opened chests have brought, with buttons to show it off. */
export const ViewOpenChestInfo = component(
  {
    width: 640,
    height: 1136,
    controllers: {
      btn_num: ['confirm', 'with share buttons'],
      isgetsharereward: ['share reward shown', 'no share reward'],
      exp: ['hidden', 'experience line'],
      ...rebatePages,
    },
  },
  <Gains list="list_hero">
    <row live width={560} height={36} gap={8} justify="center" show={{ exp: 'experience line' }}>
      <Quiet name="txt_exp_info" text="player_role_exp_txt" />
      <Caption name="txt_exp" sample="+50" />
    </row>
    <RebateTip />
    <row
      live
      width={560}
      height={36}
      gap={6}
      justify="center"
      show={{ ...sharing, isgetsharereward: 'share reward shown' }}
    >
      <Quiet name="txt_title" text="UI_describe_157" />
      <loader name="loader_share_reward" width={32} height={32} sample={icon('gem-stone')} />
      <Caption name="txt_share_num" sample="x20" />
    </row>
    <row gap={10} show={sharing}>
      <ButtonSecond name="btn_flaunt" title={['炫耀', 'Show off']} width={180} />
      <ButtonSecond name="btn_share_wechat" title={['分享', 'Share']} width={180} />
      <ButtonSecond name="btn_circle_of_friends" title={['朋友圈', 'Post']} width={180} />
    </row>
    <ButtonMain name="btn_confirm" title="common_ensure" />
  </Gains>,
)
