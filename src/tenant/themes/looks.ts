import type { ThemeName } from '#/tenant/tenantTable.ts'

/** The few values in which brands differ most. The rest of a brand's document and its pictures follow from them. */
export interface Look {
  /** The colour of the brand's family: icons and accents. */
  primary: string
  /** What buttons are filled with and links are written in: readable with white. */
  strong: string
  /** A darker step of it, for pressed controls. */
  deep: string
  /** The two ends of the gradient behind headers and full-screen pages; white text stands on both. */
  band: [from: string, to: string]
  /** A light companion for pictures and marks on the band. */
  accent: string
  /** A faint tint, behind lists and cards. */
  soft: string
  /** The corner radius of cards, and of buttons. */
  radius: string
  buttonRadius: string
  font: { fileName: string; name: string }
}

const halvex = {
  primary: 'rgba(218, 41, 28, 1)',
  strong: 'rgba(218, 41, 28, 1)',
  deep: '#a91523',
  font: { fileName: 'HouschkaHead-Medium.otf', name: 'HouschkaHeadMedium' },
}

const sibling = { primary: '#008da9', font: { fileName: 'VAGRoundedStd-Thin.otf', name: 'VAGRoundedStd' } }

export const looks: Record<ThemeName, Look> = {
  general: {
    ...halvex,
    band: ['#8f1a36', '#3d0f26'],
    accent: '#ffb59e',
    soft: '#faf8f8',
    radius: '14px',
    buttonRadius: '14px',
  },
  halvexCA: {
    ...halvex,
    band: ['#d3271b', '#a00f2e'],
    accent: '#ffcf9f',
    soft: '#faf8f6',
    radius: '18px',
    buttonRadius: '28px',
  },
  halvexUS: {
    ...halvex,
    band: ['#24386b', '#101b38'],
    accent: '#ff9d8a',
    soft: '#f7f9fc',
    radius: '10px',
    buttonRadius: '8px',
  },
  borund: {
    ...sibling,
    strong: '#00728a',
    deep: '#005366',
    band: ['#007a94', '#004a5c'],
    accent: '#8fe3ec',
    soft: '#eff7f8',
    radius: '24px',
    buttonRadius: '28px',
  },
  quillMar: {
    ...sibling,
    strong: '#1c5fa3',
    deep: '#12447a',
    band: ['#1c5fa3', '#0b2d57'],
    accent: '#9fe0f0',
    soft: '#f1f5fb',
    radius: '16px',
    buttonRadius: '12px',
  },
  wextonFray: {
    ...sibling,
    strong: '#1d6b55',
    deep: '#124a3b',
    band: ['#1f6e58', '#0c3b34'],
    accent: '#f6cf6d',
    soft: '#f2f7f3',
    radius: '8px',
    buttonRadius: '6px',
  },
  cremsor: {
    ...sibling,
    strong: '#7a3a7c',
    deep: '#572659',
    band: ['#80407f', '#3b1d48'],
    accent: '#ffcfae',
    soft: '#f9f5f8',
    radius: '20px',
    buttonRadius: '20px',
  },
  melVask: {
    ...sibling,
    strong: '#34505f',
    deep: '#213641',
    band: ['#3a5868', '#1b2b35'],
    accent: '#ffc857',
    soft: '#f6f6f1',
    radius: '12px',
    buttonRadius: '10px',
  },
}
