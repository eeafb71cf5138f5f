import { component } from '#views'
import { theme } from '../../theme'
import { Backdrop } from '../theme/Page'
import { Caption, Count } from '../theme/texts'
import { ItemMiniGameHead } from './ItemMiniGameHead'
import { ItemSupperzzleHero } from './ItemSupperzzleHero'

const ROWS = ['1', '2', '3', '4', '5']
/** Fewer rows lie in the middle of the table; two are laid as three of larger cards. */
const centred = Object.fromEntries(
  ROWS.map(rows => [rows, { move: [0, rows === '2' ? 106 : 70 * (5 - Number(rows))] as [number, number] }]),
)

/** The card pairs, under the steps that are left. */
export const ViewSupperzzleMain = component(
  { ...theme.stage, controllers: { pedom_state: ['enough', 'few'], item_size: ROWS } },
  <>
    <Backdrop name="rays" />
    <stack center {...theme.stage}>
      <row center="x" top={140} gap={12}>
        <Caption size={30} text="txt_last_step_num" />
        <Count
          name="txt_step"
          size={52}
          width={80}
          sample="23"
          on={{ pedom_state: { few: { color: theme.tints.red[0] } } }}
        />
      </row>
      <list
        name="item_list"
        on={{ item_size: centred }}
        of={ItemSupperzzleHero}
        layout="grid"
        align="center"
        gap={12}
        center="x"
        top={224}
        width={580}
        height={830}
        scroll={false}
        selection="none"
        sample={20}
      />
    </stack>
    <Caption
      name="txt_guide"
      center="x"
      bottom={36}
      width={600}
      size={28}
      text={['每次翻两张，找出相同的英雄', 'Turn over two cards at a time to find matching heroes']}
    />
    <ItemMiniGameHead name="item_head" left={0} right={0} top={0} />
  </>,
)
