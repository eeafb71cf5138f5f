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
import { Count, Note } from '../theme/texts'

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
            top={7}
            width={96}
            height={96}
            src={portrait(heroes[name], { size: 96 })}
            color={theme.colours.night}
            alpha={0.55}
            touchable={false}
            show={{ condition: 'quality', quality }}
          />
        ))}
        <Count
          name="txt_level"
          sample="Lv.12"
          size={23}
          align={undefined}
          left={8}
          right={8}
          bottom={9}
          height={28}
          show={{ condition: 'quality' }}
        />
        <image src={icon('wrapped-gift', 96)} show={{ condition: 'none' }} />
      </stack>
      <stack height={30}>
        <Note text={['见面礼', 'Welcome']} show={{ condition: 'none' }} />
        <Note text={['升到此级', 'Reach level']} show={{ condition: 'hero' }} />
        <Note
          name="txt_quality"
          sample={['任一传说英雄', 'Any Common hero']}
          size={18}
          fit="shrink"
          align="center"
          width={156}
          height={30}
          show={{ condition: 'quality' }}
        />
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
