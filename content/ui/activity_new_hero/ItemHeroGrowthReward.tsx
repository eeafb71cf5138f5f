import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { heroes } from '../../skeletons/heroes'
import { portrait } from '../../skeletons/portrait'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'
import { ClaimPoint } from '../theme/cells'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { qualities } from '../theme/pages'
import { Caption, Note } from '../theme/texts'

const states = ['locked', 'open', 'taken']
const cell = theme.cell.size
/** For "any hero of that rarity": one whom everybody knows. */
const known = { white: 'elf', blue: 'wizard', purple: 'ninja', orange: 'king' } as const

/** A stage: who must reach which level, its free prize, and its pack. */
export const ItemHeroGrowthReward = component(
  {
    width: 608,
    height: 206,
    controllers: {
      condition: ['none', 'hero', 'quality'],
      quality: qualities,
      free: states,
      paid: [...states, 'none'],
    },
    sample: [
      { pages: { condition: 'hero', free: 'open', paid: 'open' } },
      { pages: { condition: 'quality', quality: 'blue' } },
    ],
  },
  <Card row fill padding={[14, 18, 22, 18]} looks={{ free: { open: { src: card('gold') } } }}>
    <column width={140} align="center" gap={4}>
      <stack width={104} height={122}>
        <ItemHeroIcon name="unlock" show={{ condition: ['hero', 'quality'] }} />
        {Object.entries(known).map(([quality, name]) => (
          <image
            key={quality}
            center="x"
            top={20}
            width={76}
            height={76}
            src={portrait(heroes[name], { size: 76 })}
            color={theme.colours.night}
            alpha={0.5}
            touchable={false}
            show={{ condition: 'quality', quality }}
          />
        ))}
        <Caption
          name="txt_quality"
          sample={['传说', 'Legend']}
          size={22}
          width={96}
          height={32}
          center="x"
          top={4}
          touchable={false}
          show={{ condition: 'quality' }}
        />
        <image src={icon('wrapped-gift', 96)} show={{ condition: 'none' }} />
      </stack>
      <stack height={30}>
        <Note text={['见面礼', 'Welcome']} show={{ condition: 'none' }} />
        <Note text={['升到此级', 'Reach level']} show={{ condition: 'hero' }} />
        <Note text={['任一英雄', 'Any such hero']} size={18} show={{ condition: 'quality' }} />
      </stack>
    </column>
    <column width={160} align="center" gap={6}>
      <DropList name="list_free" width={cell} />
      <stack height={64}>
        <ButtonMain
          name="btn_receive"
          title={['领取', 'Claim']}
          width={150}
          height={64}
          show={{ free: 'open' }}
        />
        <ClaimPoint show={{ free: 'open' }} />
        <image src={icon('locked', 48)} show={{ free: 'locked' }} />
        <image src={done(52)} show={{ free: 'taken' }} />
      </stack>
    </column>
    <column grow={1} align="center" gap={6} show={{ paid: states }}>
      <DropList name="list_paid" align="center" width={cell * 2 + 8} />
      <stack height={64}>
        <ButtonPrice
          name="btn_vipReceive"
          forMoney
          width={170}
          height={64}
          show={{ paid: ['locked', 'open'] }}
          on={{ paid: { locked: { grayed: true } } }}
        />
        <image src={done(52)} show={{ paid: 'taken' }} />
      </stack>
      <Note
        name="label_PurchaseTimes"
        sample="(2/3)"
        size={18}
        right={-14}
        bottom={18}
        width={50}
        height={26}
      />
    </column>
  </Card>,
)
