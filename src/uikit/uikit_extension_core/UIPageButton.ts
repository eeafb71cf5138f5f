import { type Done, tell } from '@/engine/Callback'
import type { Component } from '../Component'
import type { TextField } from '../TextField'
import type { UIObject } from '../UIObject'
import type { IComponentPlug } from './IComponentPlug'

/** Turns pages: "txt_page" shows "2/5" between "button_left" and "button_right". */
export class UIPageButton implements IComponentPlug {
  /** Behind the last page comes the first one. */
  isLoop = false
  /** Hears of the page, counted from 0. */
  changePageHandler: Done | undefined | null

  private total = 0
  private current = 0
  private text: TextField | undefined
  private left: UIObject | undefined
  private right: UIObject | undefined

  resetComponent(component: Component): void {
    this.text = component.getChild('txt_page')
    this.left = component.getChild('button_left')
    this.right = component.getChild('button_right')
    this.left?.onClick(this, this.turn, [-1])
    this.right?.onClick(this, this.turn, [1])
  }

  get pageTotal(): number {
    return this.total
  }
  set pageTotal(value: number) {
    if (value === this.total) return
    this.total = value
    this.pageChanged()
  }

  /** Counted from 1. */
  get pageCurrent(): number {
    return this.current
  }
  set pageCurrent(value: number) {
    if (value === this.current) return
    this.current = value
    this.pageChanged()
  }

  private turn(by: number): void {
    this.current += by
    this.pageChanged()
  }

  private pageChanged(): void {
    const { isLoop, left, right } = this
    this.total = Math.max(1, this.total)
    if (this.current < 1) this.current = isLoop ? this.total : 1
    else if (this.current > this.total) this.current = isLoop ? 1 : this.total
    tell('pages', this.changePageHandler, this.current - 1)
    if (this.text) this.text.text = `${this.current}/${this.total}`
    if (left) left.enabled = isLoop || this.current > 1
    if (right) right.enabled = isLoop || this.current < this.total
  }
}
