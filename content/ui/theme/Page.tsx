import type { BoxProps, Label, SampleText } from '#views'
import { meadow, rays, type Sky, sky } from '../../art/backgrounds'
import { strip } from '../../art/frames'
import { farCastle } from '../../art/homeland'
import { theme } from '../../theme'
import { ButtonClose } from '../basic_component/ButtonClose'
import { Title } from './texts'

/** The heroes' castle by night, where a chat or a list leaves much of a page free. `foot`: how much a bar below covers. */
export const NightCastle = ({ foot }: { foot: number }) => (
  <image center="x" bottom={foot} src={farCastle()} width={600} height={510} alpha={0.22} />
)

/** The ground of a whole screen. It reaches beyond the stage, as long screens show more of it. */
export const Backdrop = ({
  name = 'night',
  loader,
  foot = 0,
}: {
  name?: Sky | 'meadow' | 'rays' | 'castle'
  /** How much of the screen a bar below covers. */
  foot?: number
  /** For a picture that code lays over the sky. */
  loader?: string
}) => (
  <>
    <image fill src={sky(name === 'meadow' ? 'day' : name === 'rays' || name === 'castle' ? 'deep' : name)} />
    {loader && <loader name={loader} fill mode="fill" />}
    {name === 'meadow' && (
      <>
        <image left={0} right={0} top={800} bottom={0} src={sky('ground')} />
        <image center="x" top={120} src={meadow()} />
      </>
    )}
    {name === 'castle' && <NightCastle foot={foot} />}
    {name === 'rays' && <image center="x" top={-160} src={rays('#7fa4ff')} width={960} height={960} />}
  </>
)

interface PageProps extends BoxProps {
  title?: Label
  titleName?: string
  sample?: SampleText
  /** Name of the close button; false: none. */
  close?: string | false
  backdrop?: Parameters<typeof Backdrop>[0]['name']
  backdropLoader?: string
  /** Beside the title: amounts, buttons. */
  head?: BoxProps['children']
}

/** A full screen with a bar on top: title on the left, then amounts and the close button. */
export const Page = ({
  title,
  titleName,
  sample,
  close = 'btn_close',
  backdrop,
  backdropLoader,
  head,
  children,
  padding = 16,
  gap = 16,
  ...box
}: PageProps) => (
  <column fill {...box}>
    <Backdrop name={backdrop} loader={backdropLoader} />
    <row height={96} padding={[0, 16, 6, 20]} gap={12}>
      <image fill src={strip('top')} />
      <Title text={title} name={titleName} sample={sample} align={undefined} grow={1} />
      {head}
      {close && <ButtonClose name={close} />}
    </row>
    <column grow={1} padding={padding} gap={gap}>
      {children}
    </column>
  </column>
)

/** Keeps the lower edge free for the thumb: main buttons of a screen stand here. */
export const Foot = ({ children, gap = 16, ...box }: BoxProps) => (
  <row justify="center" gap={gap} minHeight={theme.button.height} {...box}>
    {children}
  </row>
)
