import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { FormerPrice } from '../theme/formerPrice'
import { DropList } from '../theme/lists'
import { Heading, Note } from '../theme/texts'

const looks = ['plain', 'to take', 'done', 'locked'] as const
const unlocked = looks.filter(look => look !== 'locked')

/** A pack or a card: what it is, what it gives, and one or two buttons. */
export const ItemMallGift = component(
  {
    width: 604,
    height: 230,
    controllers: {
      look: looks,
      former: ['none', 'former price'],
      second: ['none', 'button'],
    },
    sample: [
      { pages: { look: 'to take', former: 'former price' } },
      { pages: { second: 'button' } },
      { pages: { look: 'locked' } },
    ],
  },
  <row fill padding={[14, 18, 22, 14]} gap={12}>
    <image
      fill
      src={card()}
      on={{ look: { 'to take': { src: card('gold') }, done: { src: card('dull') } } }}
    />
    <loader
      name="loader_icon"
      width={104}
      height={104}
      alignSelf="start"
      margin={[10, 0, 0, 0]}
      sample={icon('wrapped-gift', 104)}
    />
    <column grow={1} gap={4} height={194}>
      <Heading name="txt_title" sample={['豪华月卡', 'Luxury card']} height={36} />
      <Note
        name="txt_info"
        sample={['每天领取奖励', 'A prize on every day']}
        size={19}
        color={theme.colours.ink}
        valign={undefined}
        height={56}
      />
      <row gap={8} height={92}>
        <DropList grow={1} gap={4} />
        <column live width={164} height={92} justify="end" align="center">
          <FormerPrice name="txt_former" size={21} height={24} show={{ former: 'former price' }} />
          <ButtonPrice
            name="btn_buy"
            width={164}
            height={68}
            sample={{ title: ['领取', 'Claim'], pages: { state: 'no price' } }}
            show={{ look: unlocked }}
          />
          <image name="btn_locked" src={icon('locked', 56)} margin={[0, 0, 6, 0]} show={{ look: 'locked' }} />
        </column>
      </row>
    </column>
    <Note
      name="txt_second"
      forMoney
      sample="mall_renew"
      size={20}
      align="center"
      left={14}
      bottom={78}
      width={104}
      height={26}
      show={{ second: 'button' }}
    />
    <ButtonPrice
      name="btn_second"
      forMoney
      sample={{ title: '¥18' }}
      left={14}
      bottom={20}
      width={104}
      height={58}
      show={{ second: 'button' }}
    />
  </row>,
)
