import type { ComponentType, SVGProps } from 'react'

/** What a screen may say about a picture; a drawing and an animation each read what they know. */
export type IconStyle = Omit<SVGProps<SVGSVGElement>, 'ref'> & { fillColor?: string }

export type Drawing = ComponentType<IconStyle>

export const IconRegistry: Partial<Record<string, Drawing>> = {}
