import type { BoxProps, Label, ListProps, SampleText, TextProps } from '#views'
import { capsule, itemCell } from '../../art/frames'
import { icon, rankMedal } from '../../art/icons'
import { theme } from '../../theme'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemLv } from '../basic_component/ItemLv'
import { TabCommon } from '../basic_component/TabCommon'
import { ItemGridRender } from '../game_items/ItemGridRender'
import { TabBar } from './Panel'
import { pageLooks } from './pages'
import { Body, Caption, Heading, Note } from './texts'

// The views of what `src/modules/panels` fills.

const SAMPLE_DROPS = [itemCell('gem-stone', 'purple'), itemCell('money-bag', 'blue')]

/** Rewards side by side, for `showDrops`. Give it a width or let it grow. */
export const DropList = ({ name = 'list_reward', ...list }: ListProps) => (
  <list
    name={name}
    of={ItemGridRender}
    layout="row"
    gap={8}
    selection="none"
    height={theme.cell.size}
    sample={SAMPLE_DROPS.map(back => ({ back }))}
    {...list}
  />
)

/** A bar of tabs that `Tabs` fills. */
export const TabList = ({
  name = 'list_tab',
  titles = [],
  ...box
}: BoxProps & { titles?: readonly SampleText[] }) => (
  <TabBar {...box}>
    <list
      name={name}
      of={TabCommon}
      layout="row"
      align="center"
      gap={4}
      grow={1}
      height={70}
      padding={[4, 0, 0, 0]}
      sample={titles.map((title, at) => ({ title, pages: { button: at ? 'off' : 'on' } }))}
    />
  </TabBar>
)

interface TimeProps extends BoxProps, Pick<TextProps, 'sample'> {
  /** Name of the whole. */
  holder?: string
  picture?: string
  label?: Label
}

/** A clock and the time that is left, on a dark holder as wide as both: for `countdown`. */
export const TimeLeft = ({
  name = 'txt_time',
  holder,
  picture = 'alarm-clock',
  sample = ['6天23小时', '6d 23h'],
  label,
  ...box
}: TimeProps) => (
  <row
    live
    hugs
    name={holder}
    width={label ? 270 : 220}
    height={44}
    gap={6}
    justify="center"
    padding={[0, 14, 0, 8]}
    {...box}
  >
    <image fill src={capsule()} />
    <image src={icon(picture, 30)} />
    {label && <Caption text={label} size={20} color={theme.tints.gold[0]} />}
    <Caption name={name} sample={sample} size={22} />
  </row>
)

/** Head, name, gender, level and guild of a player, on paper: for `showPlayer`. */
export const PlayerLine = ({
  head = 'item_head',
  guild = 'txt_sociaty',
  ...box
}: BoxProps & { head?: string; guild?: string }) => (
  <row gap={14} grow={1} {...box}>
    <ItemHead name={head} />
    <column grow={1} gap={4}>
      <row live gap={4} height={34}>
        <Body name="txt_name" sample="小火龙勇士" size={24} />
        <ItemGender name="item_gender" />
      </row>
      <row live gap={8} height={34}>
        <ItemLv name="itemLv" />
        <Note name={guild} sample="星辰公会" size={20} />
      </row>
    </column>
  </row>
)

export const medals = ['first', 'second', 'third'] as const
export const rankPages = ['number', ...medals, 'not ranked'] as const

/** A medal for the first three places and a number for the others, by the controller `rank` with `rankPages`. */
export const RankPlace = ({ width = 76, sample = '12' }: { width?: number; sample?: string }) => (
  <stack width={width}>
    <Heading
      name="txt_rank"
      sample={sample}
      align="center"
      width={width - 14}
      height={44}
      show={{ rank: 'number' }}
    />
    {/* A text of its own: numbers needn't be as small as this word. */}
    <Heading
      text="rank_not_ranked"
      align="center"
      width={width - 14}
      height={44}
      show={{ rank: 'not ranked' }}
    />
    <image
      src={rankMedal(0)}
      show={{ rank: medals }}
      on={pageLooks('rank', medals, (_, i) => ({ src: rankMedal(i) }))}
    />
  </stack>
)

/** In the middle of a list that has no rows. */
export const Empty = ({ picture, text, ...box }: BoxProps & { picture: string; text: Label }) => (
  <column center gap={16} align="center" {...box}>
    <image src={icon(picture, 180)} />
    <Note name="txt_null" text={text} size={28} align="center" />
  </column>
)
