import { type Components, createTheme, type Theme } from '@mui/material/styles'
import type {} from '@mui/x-date-pickers/themeAugmentation'
import type { BrandTheme } from '#/tenant/brandTheme.ts'
import { brandThemeOf } from '#/tenant/themes/documents.ts'

interface FontFamily {
  fileName?: string
  name?: string
}

/** The steps of the spacing scale in pixels. */
const spacing = [0, 8, 16, 18, 20, 26, 36, 42, 48, 66, 86, 112]

/** The kit's error colour is too light for small text. */
const readableRed = '#d32f2f'
const readableError = { '&.Mui-error': { color: readableRed } }

/** Red is the colour of errors, and of some brands: the field in use is marked in that of the text. */
const ink = 'rgba(0, 0, 0, 0.87)'
const inUse = '&.Mui-focused:not(.Mui-error)'

/** A label without a frame has a line of its own; while it is small it leaves so much of that to the field. */
const belowLabel = { '.MuiInputLabel-root + &': { marginTop: -7 } }

const sameSteps = (main: string, contrastText: string) => ({ light: main, main, dark: main, contrastText })

const buttons = ({ colors, designSystem }: BrandTheme): Components<Theme>['MuiButton'] => {
  const { borderRadius, activeBorderColor, hover, outlinedSecondary, disabled, label } = designSystem.atoms.button
  const off = {
    '&.Mui-disabled': { backgroundColor: disabled.backgroundColor },
    // The text of a button that waits makes room for its spinner.
    '&.Mui-disabled:not(.MuiButton-loading)': { color: disabled.color },
    '&.MuiButton-loading .MuiButton-icon': { visibility: 'hidden' },
  }
  // A touched button would keep this look after the finger has gone.
  const pointedAt = {
    '@media (hover: hover)': { '&:hover': { backgroundColor: hover.backgroundColor, color: hover.color } },
  }
  return {
    defaultProps: { fullWidth: true, disableElevation: true, disableFocusRipple: true },
    styleOverrides: {
      root: { textTransform: 'none', borderRadius, borderColor: activeBorderColor, minHeight: 44, ...label },
      contained: off,
      outlined: off,
      loadingIndicator: { color: disabled.color },
      sizeLarge: { padding: '15px 21px' },
      // A picture higher than the text must not make its button higher than others.
      startIcon: { marginTop: -8, marginBottom: -8 },
      endIcon: { marginTop: -8, marginBottom: -8 },
    },
    variants: [
      {
        props: { variant: 'contained', color: 'primary' },
        style: {
          color: colors.secondary,
          backgroundColor: activeBorderColor,
          ...pointedAt,
        },
      },
      {
        props: { variant: 'contained', color: 'secondary' },
        style: {
          color: activeBorderColor,
          backgroundColor: colors.secondary,
          ...pointedAt,
        },
      },
      { props: { variant: 'outlined', color: 'secondary' }, style: outlinedSecondary },
      { props: { variant: 'text', color: 'error' }, style: { color: readableRed } },
    ],
  }
}

/** The component kit's theme of a tenant, made of its brand document and the font that start-up has chosen. */
export const buildDesignTheme = (tenantId: number, { fileName, name }: FontFamily = {}) => {
  const brand = brandThemeOf(tenantId)
  const { secondary } = brand.colors
  // The colour of the brand's family is too light for text in some brands; this one is readable in all of them.
  const strong = brand.designSystem.atoms.button.activeBorderColor
  const family = name ?? 'HouschkaHeadMedium'
  const bold = { fontWeight: 700 }
  return createTheme({
    brand,
    spacing,
    breakpoints: { values: { xs: 0, sm: 600, md: 768, lg: 1200, xl: 1536 } },
    // Fields are never as round as a brand's pill-shaped buttons.
    shape: { borderRadius: Math.min(Number.parseInt(brand.designSystem.atoms.button.borderRadius), 12) },
    typography: {
      fontFamily: `${family}, Times New Roman`,
      h1: { fontSize: 28, ...bold },
      h2: { fontSize: 26, ...bold },
      h3: { fontSize: 20, ...bold },
      h4: { fontSize: 16 },
      h5: { fontSize: 14 },
      subtitle1: { fontSize: 20, lineHeight: 1.4, ...bold },
      subtitle2: { fontSize: 16, lineHeight: 1.4, ...bold },
      body1: { fontSize: 20 },
      body2: { fontSize: 16 },
      caption: { fontSize: 14 },
    },
    palette: {
      common: { black: '#000', white: '#fff' },
      background: { paper: '#fff', default: 'rgba(255, 255, 255, 1)' },
      primary: sameSteps(strong, '#fff'),
      secondary: sameSteps(secondary, strong),
      error: { light: '#e57373', main: '#f44336', dark: '#d32f2f', contrastText: '#fff' },
      text: { primary: ink, secondary: 'rgba(0, 0, 0, 0.62)', disabled: 'rgba(0, 0, 0, 0.38)' },
    },
    components: {
      MuiCssBaseline: {
        styleOverrides: {
          '@font-face': {
            fontFamily: family,
            fontStyle: 'normal',
            fontWeight: '400 700',
            fontDisplay: 'swap',
            src: `url("./fonts/${fileName ?? 'HouschkaHead-Medium.otf'}") format("opentype")`,
          },
          // A file's name or an address can be one word that is wider than the phone.
          body: { overflowWrap: 'break-word' },
        },
      },
      MuiButton: buttons(brand),
      // The kit takes the outline of `shared.css` from buttons: whoever comes by keyboard would not see where they are.
      MuiButtonBase: {
        styleOverrides: {
          root: { fontFamily: 'inherit', '&:focus-visible': { outline: '3px solid #1a73e8', outlineOffset: 2 } },
        },
      },
      // The phone's text size makes lines higher, and nothing that is given in other units: labels go by their own height.
      MuiInputLabel: {
        styleOverrides: {
          root: {
            '&.MuiInputLabel-standard': { position: 'relative', zIndex: 1, pointerEvents: 'none' },
            '&.MuiInputLabel-standard:not(.MuiInputLabel-shrink)': { transform: 'translate(0, calc(100% - 3px))' },
          },
          shrink: {
            '&.MuiInputLabel-outlined': {
              transform: 'translate(14px, -43%) scale(0.86)',
              maxWidth: 'calc((100% - 28px) / 0.86)',
            },
          },
        },
      },
      // The gap in the frame fits the label.
      MuiOutlinedInput: {
        styleOverrides: {
          root: { [`${inUse} .MuiOutlinedInput-notchedOutline`]: { borderColor: ink } },
          notchedOutline: { '& legend': { fontSize: 12 } },
        },
      },
      MuiInput: {
        styleOverrides: { root: { '&:not(.Mui-error)::after': { borderBottomColor: ink }, ...belowLabel } },
      },
      MuiPickersInput: { styleOverrides: { root: belowLabel } },
      MuiTextField: { defaultProps: { fullWidth: true } },
      MuiInputBase: {
        styleOverrides: {
          root: { fontSize: 16 },
          input: ({ theme }) => ({
            height: 'auto',
            '&.Mui-disabled': { WebkitTextFillColor: theme.palette.text.secondary },
          }),
        },
      },
      MuiFormLabel: {
        styleOverrides: { root: { fontSize: 14, lineHeight: '23px', [inUse]: { color: ink }, ...readableError } },
      },
      MuiFormHelperText: { styleOverrides: { root: readableError } },
      MuiDialog: {
        defaultProps: { fullWidth: true, maxWidth: 'xs' },
        // A brand that rounds the upper corners only has dialogs at the screen's edge in mind: ours float.
        styleOverrides: {
          paper: { borderRadius: brand.designSystem.atoms.dialog.borderRadius.split(' ')[0], margin: 20 },
        },
      },
      // A dialog's parts differ by weight alone: title, text, the button that does it, the one that doesn't.
      MuiDialogTitle: {
        styleOverrides: {
          root: { padding: '24px 24px 8px', fontSize: 20, lineHeight: 1.4, textAlign: 'center', ...bold },
        },
      },
      MuiDialogContentText: { styleOverrides: { root: { fontSize: 16, color: 'inherit', textAlign: 'center' } } },
      MuiDialogActions: { styleOverrides: { root: { padding: '8px 24px 24px' } } },
      MuiFormControlLabel: { styleOverrides: { label: { fontSize: 16 } } },
      MuiListItemText: { styleOverrides: { primary: { fontSize: 16, ...bold } } },
      MuiTab: {
        styleOverrides: {
          root: { fontSize: 20, ...bold, textTransform: 'none', '&:focus-visible': { outlineOffset: -3 } },
        },
      },
      MuiMenuItem: { styleOverrides: { root: { '&:focus-visible': { outlineOffset: -3 } } } },
      MuiBottomNavigationAction: { styleOverrides: { label: { fontSize: 14 } } },
      MuiLink: { styleOverrides: { root: { cursor: 'pointer' } } },
      MuiIconButton: { styleOverrides: { root: { minWidth: 44, minHeight: 44 } } },
      MuiCheckbox: { styleOverrides: { root: { padding: 10 } } },
      MuiRadio: { styleOverrides: { root: { padding: 10 } } },
      MuiNativeSelect: { styleOverrides: { icon: { fill: strong } } },
      MuiSelect: { styleOverrides: { icon: { fill: strong } } },
      // The kit's calendar has room for five weeks of our larger days, and for one line of small text above them.
      MuiDateCalendar: { styleOverrides: { root: { height: 'auto', minHeight: 336, maxHeight: 'none' } } },
      MuiPickersCalendarHeader: { styleOverrides: { root: { maxHeight: 'none' }, labelContainer: { fontSize: 16 } } },
      MuiYearCalendar: {
        styleOverrides: { button: { width: 'auto', minWidth: 72, height: 'auto', minHeight: 36, fontSize: 16 } },
      },
      MuiSvgIcon: { styleOverrides: { root: { cursor: 'pointer' } } },
    },
  })
}
