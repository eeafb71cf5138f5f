import { component } from '#views'
import { capsule } from '../../art/frames'
import { alarm } from '../../art/hud'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemContainer } from '../basic_component/ItemContainer'
import { ItemCloseFinal } from '../game_pve/ItemCloseFinal'
import { ItemFightBlood } from '../game_pve/ItemFightBlood'
import { BOARD_HEIGHT, battleBars, battleField, flare, punch, showFor, strips, swing } from '../theme/battle'
import { popIn } from '../theme/motion'
import { Caption, Quiet } from '../theme/texts'
import { ButtonBossInfo } from './ButtonBossInfo'
import { ButtonGiveUp } from './ButtonGiveUp'
import { ItemBossBanner } from './ItemBossBanner'
import { ItemCacheMonster } from './ItemCacheMonster'
import { ItemWaveBanner } from './ItemWaveBanner'
import { PanelBossInfo } from './PanelBossInfo'

const SEAM = battleBars.top + BOARD_HEIGHT
const cardOpen = { showBossInfo: 'boss card open' }
const withBoss = { isFirstGuide: 'ordinary battle' }
const clock = { right: 70, top: 36, width: 78, height: 38 }

/** Lies over the bars of a versus battle: lives, wave and time, the boss, giving up, and what is called out. */
export const ViewGameFightBattle = component(
  {
    ...theme.stage,
    passThrough: true,
    controllers: {
      showTime: ['monster phase', 'boss phase'],
      showBossInfo: ['boss card closed', 'boss card open'],
      isFirstGuide: ['ordinary battle', 'first tutorial battle'],
      homeaway: ['home side', 'away side'],
      hurry: ['time enough', 'last seconds'],
    },
    transitions: {
      bossCome: [
        ...showFor('item_bossBanner', 1500),
        ...showFor('img_alarm', 1500),
        ...swing('img_alarm', 'alpha', [0], [0.9], 340),
        { child: 'img_alarm', property: 'alpha', at: 680, ms: 300, to: [0.7] },
        { child: 'img_alarm', property: 'alpha', at: 980, ms: 520, to: [0] },
      ],
      callOut: showFor('item_waveBanner', 1450),
      monsterPass: [{ child: 'blood_me', property: 'shake', ms: 500, to: [8] }],
      show_btn_bossInfo: popIn({ child: 'loader_boss', ms: 400 }),
      lastSecond: [...punch('text_time', 1.7, 360), ...punch('loader_boss', 1.4, 360)],
      heartbeat: flare('img_danger', 0.55, 520),
      openCard: {
        auto: 1,
        page: ['showBossInfo', 'boss card open'],
        steps: popIn({ child: 'panel_bossInfo' }),
      },
    },
    sample: [{}, { pages: { ...cardOpen, showTime: 'boss phase' } }],
  },
  <>
    <image name="img_alarm" fill src={alarm()} touchable={false} hidden />
    <image name="img_danger" fill src={alarm()} touchable={false} hidden />
    <stack {...battleField}>
      <ItemCloseFinal name="item_closeFinal" right={-36} top={strips.own - 122} touchable={false} hidden />
      <list
        name="list_cache"
        of={ItemCacheMonster}
        left={0}
        top={SEAM}
        width={100}
        height={280}
        touchable={false}
        hidden
      />
      <graph name="guideMask_shangren" center="x" top={SEAM - 250} width={1} height={1} touchable={false} />
    </stack>
    <ItemFightBlood name="blood_other" left={304} top={1} scale={0.95} touchable={false} />
    <ItemFightBlood name="blood_me" left={12} bottom={battleBars.bottom - 74} touchable={false} />
    <image src={capsule()} right={62} top={8} width={126} height={68} show={withBoss} />
    <loader
      name="loader_boss"
      right={144}
      top={13}
      width={58}
      height={58}
      sample={icon('ogre', 120)}
      show={withBoss}
    />
    <Quiet
      name="text_wave"
      sample={['第 2 波', 'Wave 2']}
      size={18}
      align="center"
      {...clock}
      top={14}
      height={26}
      show={withBoss}
    />
    <Caption
      name="text_time"
      sample="0:45"
      size={28}
      {...clock}
      show={{ ...withBoss, showTime: 'monster phase' }}
      on={{ hurry: { 'last seconds': { color: theme.tints.red[0] } } }}
    />
    <Caption
      text={['首领', 'BOSS']}
      color={theme.tints.red[0]}
      {...clock}
      show={{ ...withBoss, showTime: 'boss phase' }}
    />
    <graph name="panel_bossInfo_mask" left={0} right={0} top={0} bottom={battleBars.bottom} show={cardOpen} />
    <ButtonBossInfo name="btn_bossInfo" right={62} top={4} show={withBoss} />
    <ButtonGiveUp name="btn_giveup" right={2} top={13} show={withBoss} />
    <ItemContainer name="towerLevelUp_tip_container" fill touchable={false} />
    <ItemContainer name="topLayer_container" fill />
    <stack {...battleField}>
      {/* Above the own path, on which the last wave may still be walking. */}
      <ItemWaveBanner name="item_waveBanner" center="x" top={SEAM - 122} touchable={false} hidden />
      <ItemBossBanner name="item_bossBanner" center="x" top={SEAM - 230} touchable={false} hidden />
    </stack>
    <PanelBossInfo
      name="panel_bossInfo"
      right={16}
      top={battleBars.top + 6}
      touchable={false}
      show={cardOpen}
    />
  </>,
)
