import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { ItemSmallGem } from '../basic_component/ItemSmallGem'
import { HeroRow } from '../theme/HeroRow'
import { PlayerLine, RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** One player of the battle or co-op list, with their line-up. */
export const ItemRankScore = component(
  {
    width: 540,
    height: 192,
    controllers: {
      rank: rankPages,
      self: ['other', 'me'],
      type: ['trophies', 'rounds'],
      gem: ['no gem', 'gem'],
    },
    sample: [{ pages: { rank: 'first', gem: 'gem' } }, { pages: { self: 'me', type: 'rounds' } }],
  },
  <>
    <Card fill padding={[10, 18, 16, 10]} looks={{ self: { me: { src: card('lit') } } }}>
      <row gap={8} height={90}>
        <RankPlace />
        <PlayerLine />
        <row width={128} gap={4}>
          <stack width={48} height={48}>
            <loader
              name="loader_level"
              width={48}
              height={48}
              sample={icon('trophy', 48)}
              show={{ type: 'trophies' }}
            />
            <image src={icon('water-wave', 40)} show={{ type: 'rounds' }} />
          </stack>
          <Heading name="txt_score" sample="4286" size={26} grow={1} height={40} />
        </row>
      </row>
    </Card>
    {/* It shrinks around its middle. */}
    <HeroRow name="list_heros" gap={10} left={-18} top={76} width={560} scale={0.6} />
    <ItemSmallGem name="item_gem" right={22} top={98} show={{ gem: 'gem' }} />
  </>,
)
