import { component } from '#views'
import { dusk } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { logo } from '../../art/titles'
import pictures from '../../pictures/shared'
import { theme } from '../../theme'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { leave } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemSubloadingHeroInfo } from './ItemSubloadingHeroInfo'
import { ItemSubloadingPlayerInfo } from './ItemSubloadingPlayerInfo'
import { ProgressLoading } from './ProgressLoading'

const loading = { state_wait: 'loading' }
const waiting = { state_wait: 'waiting for the other player' }

/** Loading screen before the home page and before battles, then the wait for the other player. */
export const ViewGameSubloading = component(
  {
    width: theme.stage.width,
    height: theme.stage.height,
    controllers: {
      state_wait: ['loading', 'waiting for the other player'],
      showHeroInfo: ['hidden', 'shown'],
      showPlayerInfo: ['hidden', 'shown'],
      state_channel: ['standard look', 'look of special channels'],
      language: ['Chinese', 'English'],
    },
    transitions: {
      fadeout: leave(),
      turn: {
        auto: -1,
        page: ['state_wait', 'waiting for the other player'],
        steps: [
          { child: 'glass', property: 'rotation', at: 900, ms: 500, from: [0], to: [180], ease: 'backOut' },
        ],
      },
    },
    sample: [
      { pages: { state_wait: 'loading', showHeroInfo: 'shown' } },
      { pages: { state_wait: 'loading', showPlayerInfo: 'shown' } },
      { pages: { state_wait: 'waiting for the other player', showPlayerInfo: 'shown' } },
      { pages: { state_wait: 'loading' } },
    ],
  },
  <>
    <Backdrop name="deep" />
    <loader
      name="loader_bgSwitch"
      center
      width={theme.stage.width}
      height={theme.tallest}
      mode="fill"
      sample={pictures['__dynamics/kesvo_loading.jpg']()}
    />
    <image
      center="x"
      top={40}
      src={logo()}
      show={{ state_channel: 'standard look' }}
      on={{ language: { English: { src: logo('latin') } } }}
    />
    <ItemSubloadingHeroInfo name="heroInfo" center margin={[30, 0, 0, 0]} show={{ showHeroInfo: 'shown' }} />
    <ItemSubloadingPlayerInfo
      name="playerInfo"
      center
      margin={[30, 0, 0, 0]}
      show={{ showPlayerInfo: 'shown' }}
    />
    <image left={0} right={0} bottom={0} height={400} src={dusk()} />
    <stack left={0} right={0} bottom={76} height={160}>
      <column align="center" gap={10} show={loading}>
        <ProgressLoading name="progress_loading" />
        <row gap={10} width={540} height={64}>
          <image src={icon('light-bulb', 40)} />
          <Caption
            name="txt_info"
            sample={['合成相同的英雄可以得到更高星级', 'Merge equal heroes to get one with more stars']}
            size={24}
            grow={1}
            height={64}
            align={undefined}
          />
        </row>
      </column>
      <row live justify="center" gap={14} width={580} height={90} show={waiting}>
        <image name="glass" src={icon('hourglass-not-done', 60)} />
        <Caption name="txt_waitInfo" sample="pve_fight_loading_wait" size={28} />
        <Caption name="txt_waitTime" sample="28" size={44} color={theme.tints.gold[0]} />
      </row>
    </stack>
    <ButtonSecond
      name="btn_cache"
      title={['清除缓存', 'Clear cache']}
      center="x"
      bottom={10}
      width={190}
      height={theme.touch.least}
      hidden
    />
  </>,
)
