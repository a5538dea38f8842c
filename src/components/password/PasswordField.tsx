/*
 * Wraps a text field for passwords and puts a button at its end that switches between hidden and
 * readable text. The caller's props pass through, but `type` and the `input` slot are set here,
 * since the switch depends on them. Entries in the caller's `htmlInput` win over the defaults.
 */
import Visibility from '@mui/icons-material/Visibility'
import VisibilityOff from '@mui/icons-material/VisibilityOff'
import IconButton from '@mui/material/IconButton'
import InputAdornment from '@mui/material/InputAdornment'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

/** A password input whose text can be shown. */
export function PasswordField({ slotProps, ...props }: TextFieldProps) {
  const { t } = useTranslation('common')
  // Each field has its own switch, so showing a password leaves its repetition hidden, and a field
  // that is mounted anew starts hidden.
  const [isShown, setShown] = useState(false)
  return (
    <TextField
      {...props}
      type={isShown ? 'text' : 'password'}
      slotProps={{
        ...slotProps,
        // While the text is shown, phones would make other signs of its quotation marks and hyphens.
        htmlInput: {
          autoCapitalize: 'none',
          autoCorrect: 'off',
          spellCheck: false,
          ...(slotProps?.htmlInput as object),
        },
        input: {
          endAdornment: (
            <InputAdornment position="end">
              <IconButton
                aria-label={t('showPassword')}
                aria-pressed={isShown}
                onClick={() => setShown(!isShown)}
                sx={({ brand }) => ({ color: brand.shared.iconColor })}
              >
                {isShown ? <Visibility /> : <VisibilityOff />}
              </IconButton>
            </InputAdornment>
          ),
        },
      }}
    />
  )
}
