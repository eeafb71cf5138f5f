import { component } from '#views'
import { glow, rays } from '../../art/backgrounds'
import { banner } from '../../art/frames'
import { hosted } from '../../art/hosts'
import { theme } from '../../theme'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { Amount } from '../theme/Amount'
import { SkipBox } from '../theme/drawing'
import { DropList } from '../theme/lists'
import { Caption, Title } from '../theme/texts'

const Way = ({ name, children }: { name: string; children: Parameters<typeof component>[1] }) => (
  <column
    gap={2}
    width={184}
    show={name === 'free' ? { free: 'by video' } : name === 'one' ? { one: 'single draw' } : undefined}
  >
    <Caption name={`txt_${name}`} sample={['抽10次', 'Draw 10']} size={21} height={30} />
    {children}
  </column>
)

/** A draw: its best prizes, and the ways to pay for it. */
export const ItemMallDraw = component(
  {
    width: 604,
    height: 420,
    controllers: {
      free: ['none', 'by video'],
      one: ['single draw', 'none'],
      skip: ['none', 'can be skipped'],
    },
    sample: { pages: { free: 'by video', skip: 'can be skipped' } },
  },
  <column fill padding={[18, 18, 26, 18]} gap={8}>
    <image fill src={banner('purple')} />
    <row grow={1} gap={10}>
      <stack width={200} height={210}>
        <image center src={rays(theme.tints.gold[0], 300)} alpha={0.55} />
        <image center src={glow(theme.colours.white, 230)} />
        <loader name="loader_icon" width={216} height={180} sample={hosted('bigShot', 'mirror-ball')} />
      </stack>
      <column grow={1} gap={6}>
        <Title
          name="txt_title"
          sample={['皮肤抽奖', 'Skin draw']}
          size={34}
          align={undefined}
          height={44}
          margin={[0, 50, 0, 0]}
        />
        <Caption
          name="txt_info"
          sample={['再抽10次必得大奖', 'A grand prize within 10 draws']}
          size={20}
          align={undefined}
          height={52}
        />
        <DropList gap={6} />
      </column>
    </row>
    <row height={48} justify="between">
      <Amount text="txt_held" icon="loader_held" sample="120" size={22} width={184} held />
      <SkipBox name="check_skip" show={{ skip: 'can be skipped' }} />
    </row>
    <row live gap={8} justify="center" height={108}>
      <Way name="free">
        <ButtonAd name="btn_free" title="mall_free" width={184} />
      </Way>
      <Way name="one">
        <ButtonCost name="btn_extract" width={184} />
      </Way>
      <Way name="many">
        <ButtonCost name="btn_extract_ten" width={184} />
      </Way>
    </row>
    <ButtonHelp name="btn_info" right={10} top={10} />
  </column>,
)
