/*
 * One arrow element, made at load and shared by its users.
 */
import ArrowDropDown from '@mui/icons-material/ArrowDropDown'

export const selectArrow = <ArrowDropDown />
