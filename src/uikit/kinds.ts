import { Component } from './Component'
import { Group } from './Group'
import { objectFactory } from './objectFactory'

// The kit's own classes, by what views call them.
objectFactory.bindKind('component', Component)
objectFactory.bindKind('group', Group)
