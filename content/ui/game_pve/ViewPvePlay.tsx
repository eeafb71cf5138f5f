import { component } from '#views'
import { capsule, strip } from '../../art/frames'
import { alarm, energy, glass } from '../../art/hud'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonRedPoint } from '../basic_component/ButtonRedPoint'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { ItemContainer } from '../basic_component/ItemContainer'
import { ItemHead } from '../basic_component/ItemHead'
import { atChatPlace, battleBars, battleField, chatPlaces, flare, punch, strips } from '../theme/battle'
import { Caption, Count } from '../theme/texts'
import { ButtonAutoLevelUp } from './ButtonAutoLevelUp'
import { ButtonExtAttribute } from './ButtonExtAttribute'
import { ButtonMicrophone } from './ButtonMicrophone'
import { ButtonSceneBuff } from './ButtonSceneBuff'
import { ButtonVoice } from './ButtonVoice'
import { ButtonVoiceOther } from './ButtonVoiceOther'
import { ItemExtAttribute } from './ItemExtAttribute'
import { ItemHuntingRaceModule } from './ItemHuntingRaceModule'
import { ItemPVPMyDiceInfo } from './ItemPVPMyDiceInfo'
import { ItemPVPOtherDiceInfo } from './ItemPVPOtherDiceInfo'
import { ItemPVPOtherRandomDice } from './ItemPVPOtherRandomDice'
import { ItemPVPRandomDice } from './ItemPVPRandomDice'
import { ItemVoiceInvitation } from './ItemVoiceInvitation'

const voice = { show_voice: 'voice buttons shown' }
/** A battle that is over invites no finger any more. */
const faded = { outcome: { decided: { alpha: 0.35 } } }
const offered = { isShowAttributeBtn: 'extra attributes offered' }
const counted = { show_kills: 'kills counted' }
const countsNow = { ...counted, outcome: 'open' }

/** The other player. The mode's panel puts their lives, and its own things, to the right. */
const TopBar = () => (
  <stack left={0} right={0} top={0} height={battleBars.top}>
    <image fill src={strip('top')} />
    <stack fill show={{ other: 'there' }}>
      <ItemHead name="itemHead_other" left={10} top={9} width={66} height={66} />
      <ButtonVoiceOther name="btn_other_receiver" left={52} top={50} show={voice} />
      <Caption
        name="text_name_other"
        sample={['机器人阿奇', 'Archie the Robot']}
        size={23}
        align={undefined}
        left={86}
        top={4}
        width={214}
        height={34}
      />
      <list
        name="list_dice_other"
        of={ItemPVPOtherDiceInfo}
        layout="row"
        scroll={false}
        gap={1}
        left={85}
        top={38}
        width={214}
        height={42}
        sample={5}
      />
      <image src={energy()} left={301} top={49} width={22} height={22} />
      <Count
        name="text_sp_other"
        sample="860"
        size={20}
        align={undefined}
        left={322}
        top={44}
        width={46}
        height={32}
      />
      <ItemPVPOtherRandomDice name="random_dice_other" left={376} top={32} />
    </stack>
  </stack>
)

/** What the thumb reaches. The mode's panel puts the own lives at the left. */
const BottomBar = () => (
  <stack left={0} right={0} bottom={0} height={battleBars.bottom}>
    <image fill src={strip('bottom')} on={{ recover: { 'recycle area': { src: strip('bottom', true) } } }} />
    <row live left={106} top={24} width={174} height={58} justify="end">
      <ButtonAutoLevelUp name="btn_autoLevelUp" hidden />
      <ButtonSceneBuff name="btn_sceneBuff" hidden />
      <ButtonExtAttribute name="btn_extAttribute" show={offered} />
    </row>
    <image src={capsule()} right={234} top={26} width={124} height={54} />
    <image name="img_sp" src={energy()} right={318} top={31} width={44} height={44} />
    <Caption name="text_sp" sample="860" size={32} right={242} top={28} width={80} height={50} />
    <ItemPVPRandomDice name="random_dice_me" right={10} top={10} on={faded} />
    <list
      name="list_dice_me"
      of={ItemPVPMyDiceInfo}
      layout="row"
      scroll={false}
      selection="none"
      gap={12}
      center="x"
      bottom={6}
      width={618}
      height={104}
      sample={5}
      on={faded}
    />
  </stack>
)

/** What only some battles show, on the strips below the squares. */
const OnField = () => (
  <stack {...battleField}>
    <image
      src={glass()}
      left={476}
      top={strips.own + 6}
      width={88}
      height={30}
      show={countsNow}
      touchable={false}
    />
    <image
      src={icon('skull', 32)}
      left={479}
      top={strips.own + 8}
      width={26}
      height={26}
      show={countsNow}
      touchable={false}
    />
    <Count
      name="text_kill_num"
      sample="128"
      align="center"
      left={504}
      top={strips.own + 6}
      width={56}
      height={30}
      show={countsNow}
      touchable={false}
    />
    <ButtonVoice name="btn_my_receiver" left={472} top={strips.other - 8} show={voice} />
    <ButtonMicrophone name="btn_my_microphone" left={526} top={strips.other - 8} show={voice} />
    <ItemVoiceInvitation
      name="item_invitation"
      left={180}
      top={strips.other + 52}
      touchable={false}
      show={{ show_invitation_chat: 'invitation line shown' }}
    />
    {/* Between the chat's buttons and the kills. */}
    <ItemHuntingRaceModule name="item_hunting_race" left={316} top={strips.own + 4} hidden />
  </stack>
)

/** The bars around every battle: the other player above, energy, summon and deck below. */
export const ViewPvePlay = component(
  {
    ...theme.stage,
    passThrough: true,
    controllers: {
      other: ['there', 'nobody'],
      recover: ['bar', 'recycle area'],
      isShowAttributeBtn: ['no extra attributes', 'extra attributes offered'],
      showAttribute: ['box closed', 'box open'],
      show_voice: ['no voice buttons', 'voice buttons shown'],
      show_invitation_chat: ['no invitation line', 'invitation line shown'],
      show_kills: ['no kills counted', 'kills counted'],
      chat: chatPlaces,
      outcome: ['open', 'decided'],
    },
    transitions: {
      pveDamage: flare('img_alarm', 1, 900),
      spGain: [...punch('img_sp', 1.35), ...punch('text_sp', 1.15, 200)],
      spLack: ['img_sp', 'text_sp'].map(child => ({ child, property: 'shake' as const, ms: 260, to: [5] })),
    },
    sample: [{}, { pages: { ...voice, ...offered, ...counted, showAttribute: 'box open' } }],
  },
  <>
    <ItemContainer name="bottomLayer_container" fill />
    <ItemContainer name="fight_hurt_number_container" fill touchable={false} />
    <image name="img_alarm" fill src={alarm()} touchable={false} hidden />
    <OnField />
    <TopBar />
    <BottomBar />
    {/* Above the chat's buttons, which would cover it. */}
    <ItemExtAttribute
      name="item_extAttribute1"
      left={180}
      bottom={battleBars.bottom + 56}
      touchable={false}
      show={{ ...offered, showAttribute: 'box open' }}
    />
    <ItemContainer name="towerLevelUp_tip_container" fill touchable={false} />
    {/* Chat, tutorial and test tools bring these out. */}
    <ItemExtAttribute name="item_extAttribute" left={0} bottom={battleBars.bottom} touchable={false} hidden />
    <ButtonRedPoint
      name="btn_chat"
      left={224}
      bottom={battleBars.bottom - 8}
      width={88}
      height={58}
      on={{ ...atChatPlace, outcome: { decided: { alpha: 0 } } }}
      hidden
    />
    <CheckBoxCommon name="btn_mute" left={10} top={battleBars.top} hidden />
    <ButtonMain name="btn_skill_jihanbingyu" right={10} bottom={battleBars.bottom + 10} hidden />
    <graph name="Act_Graph_jibinghanyu" center width={100} height={100} hidden />
  </>,
)
