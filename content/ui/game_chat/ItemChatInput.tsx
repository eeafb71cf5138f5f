import { component } from '#views'
import { bubble } from '../../art/frames'
import { emote } from '../../skeletons/emotes'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Field } from '../theme/Field'
import { Caption } from '../theme/texts'
import { ItemPhiz } from './ItemPhiz'

const open = { show_phiz: 'open' }
const banned = { state: 'banned' }

/** Where the player writes. The emotes open above it. */
export const ItemChatInput = component(
  {
    width: 608,
    height: 76,
    controllers: { show_phiz: ['shut', 'open'], state: ['ready', 'waiting', 'banned'] },
  },
  <>
    <image src={bubble('light')} left={0} right={0} top={-108} height={100} show={open} />
    <list
      name="list_phiz"
      of={ItemPhiz}
      layout="row"
      gap={16}
      align="center"
      selection="none"
      left={14}
      right={14}
      top={-94}
      height={72}
      sample={6}
      show={open}
    />
    <row fill gap={10}>
      <ItemPhiz name="btn_test_phiz" icon={emote('grin', 64)} />
      <stack grow={1} height={76} align="stretch">
        <Field name="text_input" prompt="UI_describe_27" size={26} />
        <image fill src={bubble()} show={banned} />
        <Caption name="txt_ban" fill size={22} sample={['禁言中：5分', 'Muted for 5m']} show={banned} />
      </stack>
      <stack>
        <ButtonMain
          name="btn_send"
          width={132}
          sample={{ title: 'UI_describe_28' }}
          on={{ state: { waiting: { grayed: true }, banned: { grayed: true } } }}
        />
        <Caption name="txt_wait" left={0} right={0} top={0} bottom={9} size={30} touchable={false} />
      </stack>
    </row>
  </>,
)
