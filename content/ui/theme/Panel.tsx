import type { BoxProps, Children, Label, SampleText, TextProps } from '#views'
import { card, groove, panel } from '../../art/frames'
import { type Tint, theme } from '../../theme'
import { ButtonClose } from '../basic_component/ButtonClose'
import { Heading, Sentences, Title } from './texts'

interface PanelProps extends BoxProps {
  /** Fixed title; `titleName` for one that code writes, with its `sample`. */
  title?: Label
  titleName?: string
  sample?: SampleText
  /** In the head, in place of the title. */
  head?: Children
  /** Colour of the head. */
  tint?: Tint
  /** Name of the close button; false: none. */
  close?: string | false
}

/** A pop-up: a sheet with a coloured head, its title and the close button at its corner. */
export const Panel = ({
  title,
  titleName,
  sample,
  head,
  tint = 'blue',
  close = 'btn_close',
  children,
  padding = 20,
  gap = 16,
  ...box
}: PanelProps) => (
  <column width={box.fill ? undefined : 580} {...box}>
    <image fill src={panel(tint)} />
    <stack height={theme.panel.head} padding={[4, 64, 0, 64]} align="stretch">
      {head ?? <Title text={title} name={titleName} sample={sample} />}
    </stack>
    <column grow={1} padding={padding} gap={gap} margin={[0, 4, theme.panel.shadow + 8, 4]}>
      {children}
    </column>
    {close && <ButtonClose name={close} right={-12} top={-14} />}
  </column>
)

/** A sheet without a head. */
export const Sheet = ({ children, padding = 24, gap = 16, close, ...box }: BoxProps & { close?: string }) => (
  <column padding={padding} gap={gap} {...box}>
    <image fill src={panel()} bottom={-theme.panel.shadow} />
    {children}
    {close && <ButtonClose name={close} right={-12} top={-14} />}
  </column>
)

/** A dialog that asks. The question is its own title; its panel makes it as high as that by `fitToLine`. */
export const Question = ({ children, close = 'btn_close' }: { children?: Children; close?: string }) => (
  <Sheet fill padding={[42, 20, 26, 20]} gap={30} close={close}>
    {children}
  </Sheet>
)

interface CardProps extends BoxProps {
  look?: Parameters<typeof card>[0]
  row?: boolean
  /** Looks of the card by controller and page. */
  looks?: BoxProps['on']
}

/** A white card on a panel or page: list rows, groups of things that belong together. */
export const Card = ({ look, looks, row, children, padding = 16, gap = 12, ...box }: CardProps) => {
  const inside = (
    <>
      <image fill src={card(look)} on={looks} />
      {children}
    </>
  )
  const props = { padding, gap, ...box }
  return row ? <row {...props}>{inside}</row> : <column {...props}>{inside}</column>
}

interface MessageProps extends TextProps {
  /** Above and below the sentences. */
  children?: Children
  over?: Children
}

/** Sentences in the middle of the room that a dialog has, and what belongs to them. */
export const Message = ({ children, over, ...text }: MessageProps) => (
  <column live grow={1} justify="center" align="center" gap={16}>
    {over}
    <Sentences {...text} />
    {children}
  </column>
)

/** A light holder on paper for what belongs together in one line: a cost, a condition. */
export const Chip = ({ children, ...box }: BoxProps) => (
  <row width={240} height={64} {...box}>
    <graph fill color={theme.colours.paperEdge} radius={32} />
    <row live grow={1} justify="center" gap={8} padding={[0, 16, 0, 16]}>
      {children}
    </row>
  </row>
)

/** Heading over a group of things on paper. */
export const Section = ({
  title,
  children,
  gap = 10,
  ...box
}: BoxProps & { title: Label; children?: Children }) => (
  <column gap={gap} {...box}>
    <Heading text={title} />
    {children}
  </column>
)

/** The holder that tabs stand in, side by side. */
export const TabBar = ({ children, gap = 4, ...box }: BoxProps) => (
  <row gap={gap} padding={8} height={82} justify="around" {...box}>
    <image fill src={groove()} />
    {children}
  </row>
)
