import { Component } from '@/uikit/Component'
import type { InstanceEntry } from '@/uikit/format'
import { ImageView } from '@/uikit/ImageView'
import { ListBase } from '@/uikit/ListBase'
import { LoaderBase } from '@/uikit/LoaderBase'
import { ProgressBar } from '@/uikit/ProgressBar'
import { texts } from '@/uikit/texts'
import type { UIObject } from '@/uikit/UIObject'
import type { ComponentSamples } from '../views/samples'
import type { Sample } from '../views/vocabulary'

const PICTURE = 'picture:'

/** Puts samples where the game's code would write. */
export class Samples {
  constructor(private readonly byAddress: Record<string, ComponentSamples>) {}

  /** What a component shows as a whole; at least one thing. */
  of(address: string): Sample[] {
    const samples = this.byAddress[address]?.samples ?? []
    return samples.length ? samples : [{}]
  }

  /** Fills a component and everything in it. Children that nobody speaks of show their own first sample. */
  fill(view: Component, sample: Sample = this.of(view.resourceUrl)[0]): void {
    const { pages = {}, of, value, max, ...children } = sample as Sample & { value?: number; max?: number }
    for (const name in pages) {
      const controller = view.getController(name)
      if (controller) controller.selectedPage = pages[name]
    }
    if (view instanceof ProgressBar) {
      view.max = max ?? 100
      view.value = value ?? 62
    }
    const own = this.byAddress[view.resourceUrl]?.children ?? {}
    for (let i = 0; i < view.numChildren; i++) {
      const child = view.getChildAt(i)!
      if (view instanceof ListBase) this.fill(child as Component)
      else this.fillChild(child, children[child.name], own[child.name])
    }
  }

  private fillChild(child: UIObject, sample: unknown, own: unknown): void {
    if (child instanceof ListBase) this.fillList(child, (sample ?? own) as number | Sample[] | undefined)
    else if (child instanceof Component)
      this.fillInstance(child, (sample ?? own) as Sample | string | undefined)
    else if (child instanceof LoaderBase || child instanceof ImageView)
      child.url = pictureOf(sample) ?? (child.url || pictureOf(own))
    else if ('text' in child) child.text = said(sample) ?? (child.text || said(own) || '')
  }

  private fillInstance(child: Component, sample: Sample | string | undefined): void {
    if (typeof sample === 'string' || Array.isArray(sample)) this.fill(child, { title: sample })
    else if (sample) this.fill(child, sample)
    else {
      // What the view itself says of the instance counts more than the component's own sample.
      const { title, icon, pages } = (child.entry ?? {}) as InstanceEntry
      this.fill(child, title || icon || pages ? {} : undefined)
    }
  }

  private fillList(list: ListBase, rows: number | Sample[] = 3): void {
    // The build writes components as their addresses.
    const of = typeof rows !== 'number' && (rows[0]?.of as unknown as string)
    if (of) list.defaultItem = of
    list.itemCount = typeof rows === 'number' ? rows : rows.length
    for (let i = 0; i < list.numChildren; i++)
      this.fill(list.getChildAt(i) as Component, typeof rows === 'number' ? undefined : rows[i])
  }
}

/** A sample text in the present language: given in both, as a word's key, or as it stands. */
const said = (sample: unknown): unknown =>
  Array.isArray(sample) ? sample[texts.language] : typeof sample === 'string' ? texts.word(sample) : sample

const pictureOf = (sample: unknown): string | undefined =>
  typeof sample === 'string' && sample.startsWith(PICTURE) ? sample.slice(PICTURE.length) : undefined
