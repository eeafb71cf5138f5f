import { component } from '#views'
import { icon } from '../../art/icons'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ButtonMain } from './ButtonMain'

const places = {
  'to the patrol': {
    text: ['看看巡逻队的收获！', 'See what your patrol has found!'],
    src: icon('compass', 150),
  },
  'to mythic plus': { text: ['前往大秘境！', 'On to Mythic Plus!'], src: icon('world-map', 150) },
  'to the shop': {
    text: ['逛逛今天的商店！', 'See what the shop has today!'],
    src: icon('shopping-bags', 150),
  },
} as const

const looks = (part: 'text' | 'src') => ({
  sceneType: Object.fromEntries(Object.entries(places).map(([page, look]) => [page, { [part]: look[part] }])),
})

/** Invitation shown once when the host's feed started the game; confirming goes to the place that the feed named. */
export const ViewTTFeedAlert = component(
  {
    width: 580,
    height: 500,
    controllers: { sceneType: ['none', ...Object.keys(places)] },
    sample: { pages: { sceneType: 'to the shop' } },
  },
  <Panel fill title={['欢迎回来', 'Welcome']}>
    <column grow={1} justify="center" align="center" gap={12}>
      <image src={icon('wrapped-gift', 150)} on={looks('src')} />
      <Body
        text={['准备好冒险了吗？', 'Ready for adventure?']}
        align="center"
        width={480}
        height={44}
        on={looks('text')}
      />
    </column>
    <ButtonMain name="btn_ensure" title="common_tips_goto" width={260} />
  </Panel>,
)
