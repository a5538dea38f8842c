import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import type { MouseEvent } from 'react'
import type { BrandTheme } from '#/tenant/brandTheme.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface ToggleButton {
  /** The button's accessible name, and its element id unless it has one of its own. */
  ariaLabel: string
  /** For pages that ask several questions with the same answers. */
  id?: string
  value: string
  /** The visible text, by which the answer is known. */
  name: string
}

export interface ToggleButtonGroupProps {
  buttonList: ToggleButton[]
  value?: string
  onClick: (event: MouseEvent<HTMLButtonElement>) => void
  cssProps?: BrandTheme['designSystem']['atoms']['toggleButton']
  isDisabled?: boolean
}

/** A row of answers of which one holds. Screens read the chosen one from the event: a button holds its text and nothing else. */
export function ToggleButtonGroup(props: ToggleButtonGroupProps) {
  const { buttonList, value = '', onClick, isDisabled } = props
  const { toggleButton } = useBrandTheme().designSystem.atoms
  const { containerCss, buttonCss } = props.cssProps ?? toggleButton
  const { backgroundColorClicked, backgroundColorNotClicked, fontColorClicked, fontColorNotClicked } = buttonCss
  return (
    <Box sx={containerCss}>
      {buttonList.map(({ ariaLabel, id = ariaLabel, value: answer, name }, index) => {
        const isChosen = value !== '' && value.toLowerCase().includes(name.toLowerCase())
        return (
          <ButtonBase
            key={name}
            type="button"
            disableRipple
            id={id}
            aria-label={ariaLabel}
            aria-pressed={isChosen}
            value={answer}
            disabled={isDisabled}
            onClick={(event) => {
              onClick(event)
              event.preventDefault()
            }}
            sx={{
              position: 'relative',
              width: buttonCss.width,
              minHeight: 44,
              border: buttonCss.border,
              borderRadius: buttonCss.borderRadius,
              letterSpacing: buttonCss.letterSpacing,
              fontFamily: 'inherit',
              fontSize: '1rem',
              color: isChosen ? fontColorClicked : fontColorNotClicked,
              backgroundColor: isChosen ? backgroundColorClicked : backgroundColorNotClicked,
              ...(index === 0 &&
                value === '' && {
                  '&::after': {
                    content: '""',
                    position: 'absolute',
                    top: 8,
                    right: 0,
                    width: '1px',
                    height: 16,
                    backgroundColor: buttonCss.separatorColor,
                  },
                }),
            }}
          >
            {name}
          </ButtonBase>
        )
      })}
    </Box>
  )
}
