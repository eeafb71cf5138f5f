import { Component } from './Component'

/** A component whose children `title` and `icon` are set from outside. */
export class Label extends Component {}
