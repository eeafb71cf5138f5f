import { component } from '#views'
import { capsule } from '../../art/frames'
import { alarm } from '../../art/hud'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemContainer } from '../basic_component/ItemContainer'
import { ItemHead } from '../basic_component/ItemHead'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ButtonGiveUp } from '../game_fight_battle/ButtonGiveUp'
import { ItemBossBanner } from '../game_fight_battle/ItemBossBanner'
import { ItemWaveBanner } from '../game_fight_battle/ItemWaveBanner'
import { ItemCloseFinal } from '../game_pve/ItemCloseFinal'
import { ItemRewardPreview } from '../game_pve/ItemRewardPreview'
import { BOARD_HEIGHT, battleBars, battleField, flare, punch, showFor } from '../theme/battle'
import { ModeMark } from '../theme/modes'
import { Caption, Count, Quiet } from '../theme/texts'
import { ItemSurpass } from './ItemSurpass'

const MIDDLE = battleBars.top + BOARD_HEIGHT
const withWaves = { waves: 'counted' }
const boss = { pages: { tint: 'red' }, sample: { title: '2800' }, width: 112, touchable: false, hidden: true }
const owner = { width: 36, height: 36, touchable: false, hidden: true }

/** Lies over the bars of a co-op battle: the wave, the next boss, the rewards so far, and the blocks of modes. */
export const ViewGameFightCooperation = component(
  {
    ...theme.stage,
    passThrough: true,
    controllers: {
      waves: ['counted', 'left to the mode'],
      championship: ['nothing', 'overtaking banner', 'the player leads'],
    },
    transitions: {
      bossCome: [...showFor('item_bossBanner', 1500), ...flare('img_alarm', 0.9, 1500)],
      waveAnimation: [...showFor('item_waveBanner', 1450), ...punch('text_wave', 1.25, 400)],
    },
    sample: { pages: { championship: 'overtaking banner' } },
  },
  <>
    <image name="img_alarm" fill src={alarm()} touchable={false} hidden />
    <stack {...battleField}>
      <ItemCloseFinal name="item_closeFinal" right={-28} top={MIDDLE - 86} touchable={false} hidden />
      <ItemSurpass
        name="item_surpass"
        center="x"
        top={battleBars.top + 12}
        touchable={false}
        show={{ championship: 'overtaking banner' }}
      />
      <ModeMark
        center="x"
        top={battleBars.top + 18}
        text={['锦标赛领先！', "You're leading the cup!"]}
        tint="gold"
        show={{ championship: 'the player leads' }}
      />
      {/* Beside the chat's button. */}
      <ProgressCommon name="progress_boss_me" right={188} top={MIDDLE + 341} {...boss} />
      <ProgressCommon name="progress_boss_other" right={50} top={MIDDLE + 341} {...boss} />
      {/* On whose way it comes. */}
      <ItemHead name="head_boss_me" right={286} top={MIDDLE + 340} {...owner} />
      <ItemHead name="head_boss_other" right={148} top={MIDDLE + 340} {...owner} />
    </stack>
    <ItemRewardPreview
      name="rewardPreview"
      left={-36}
      bottom={battleBars.bottom - 94}
      scale={0.72}
      touchable={false}
    />
    <image src={capsule()} right={62} top={8} width={208} height={68} show={withWaves} />
    <column live justify="center" right={148} top={10} width={118} height={60}>
      <Caption name="text_wave" sample={['第 28 波', 'Wave 28']} size={28} height={36} show={withWaves} />
      <Quiet
        name="text_best"
        sample={['最佳 30', 'Best 30']}
        size={18}
        align="center"
        height={24}
        show={withWaves}
      />
    </column>
    <loader
      name="loader_boss_next"
      right={84}
      top={10}
      width={52}
      height={52}
      sample={icon('ogre', 120)}
      show={withWaves}
    />
    <Count
      name="text_boss_wave"
      sample={['第30波', 'Wave 30']}
      size={18}
      align="center"
      right={70}
      top={52}
      width={80}
      height={22}
      show={withWaves}
    />
    <ItemContainer name="block_container" fill />
    <ButtonGiveUp name="btn_giveup" right={2} top={13} />
    <ItemContainer name="topLayer_container" fill />
    <stack {...battleField}>
      <ItemWaveBanner name="item_waveBanner" center="x" top={MIDDLE - 250} touchable={false} hidden />
      <ItemBossBanner name="item_bossBanner" center="x" top={MIDDLE - 380} touchable={false} hidden />
    </stack>
  </>,
)
