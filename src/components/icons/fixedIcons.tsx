/*
 * Turns still drawings into ready-made components that screens place directly, with no lookup by
 * key or tenant. `drawn` runs once for each drawing as the module loads, so a component keeps its
 * identity from render to render. Two kinds take another way: the search icon goes through a small
 * wrapper that maps its colour prop, and the social logos come from Material UI's icon set with
 * one shared style.
 */
import FacebookLogo from '@mui/icons-material/FacebookOutlined'
import LinkedInLogo from '@mui/icons-material/LinkedIn'
import TwitterLogo from '@mui/icons-material/Twitter'
import { fixedStills, registeredStills } from '#/components/icons/drawing/stills.ts'
import { drawn, type IconStyle } from '#/components/icons/drawings.tsx'

/*
 * The icons that look the same for every tenant.
 */

export const ArrowForwardIcon = drawn(registeredStills.ArrowForwardIcon)
export const AllDone = drawn(registeredStills.AllDone)
export const WorkExperience = drawn(registeredStills.WorkExperience)

export const AddPhotoIcon = drawn(fixedStills.AddPhotoIcon)
export const AssignmentIcon = drawn(fixedStills.AssignmentIcon)
export const ProfileIcon = drawn(fixedStills.ProfileIcon)
export const RedArrowIcon = drawn(fixedStills.RedArrowIcon)
/**
 * A second name for the very same component: a change to the drawing of `RedArrowIcon` shows in
 * both.
 */
export const RedRightArrowIcon = RedArrowIcon
export const CalendarIcon = drawn(fixedStills.CalendarIcon)
export const CheckMarkIcon = drawn(fixedStills.CheckMarkIcon)
export const WarningIcon = drawn(fixedStills.WarningIcon)
export const RejectedStatusIcon = drawn(fixedStills.RejectedStatusIcon)
export const TimesheetEmptyIcon = drawn(fixedStills.TimesheetEmptyIcon)
export const EmptyListIcon = drawn(fixedStills.EmptyListIcon)
export const EmptyAlertsIcon = drawn(fixedStills.EmptyAlertsIcon)
export const EmptyCasesIcon = drawn(fixedStills.EmptyCasesIcon)
export const EmptyCalendarIcon = drawn(fixedStills.EmptyCalendarIcon)
export const EmptyChatIcon = drawn(fixedStills.EmptyChatIcon)
export const EmptyMailIcon = drawn(fixedStills.EmptyMailIcon)
export const WorksheetIcon = drawn(fixedStills.WorksheetIcon)
export const DocumentIcon = drawn(fixedStills.DocumentIcon)
export const CaliforniaFormIcon = drawn(fixedStills.CaliforniaFormIcon)
export const PdfDocumentIcon = drawn(fixedStills.PdfDocumentIcon)
export const WarningTriangleIcon = drawn(fixedStills.WarningTriangleIcon)
export const ShareIcon = drawn(fixedStills.ShareIcon)
export const LightbulbIcon = drawn(fixedStills.LightbulbIcon)
export const JobsIcon = drawn(fixedStills.JobsIcon)
export const MapPinIcon = drawn(fixedStills.MapPinIcon)
export const EmailIcon = drawn(fixedStills.EmailIcon)
export const SilhouetteLarge = drawn(fixedStills.SilhouetteLarge)
export const SilhouetteMedium = drawn(fixedStills.SilhouetteMedium)
export const SilhouetteSmall = drawn(fixedStills.SilhouetteSmall)

/**
 * Stays inside the module: callers colour the search icon by `stroke`, while this drawing gets its
 * colour as `fillColor`.
 */
const Magnifier = drawn(fixedStills.SearchIcon)

/**
 * Only the colour and the class reach the drawing; a width, height or style given here has no
 * effect.
 */
export function SearchIcon({ stroke, className }: IconStyle) {
  return <Magnifier fillColor={stroke} className={className} />
}

/**
 * Material icons take their size from the font size and their fill from the text colour, so these
 * two values give a white logo of 28 by 28 pixels.
 */
const onDarkFooter = { color: '#FFF', fontSize: 28 }

export const FacebookIcon = () => <FacebookLogo sx={onDarkFooter} />
export const LinkedInIcon = () => <LinkedInLogo sx={onDarkFooter} />
export const TwitterIcon = () => <TwitterLogo sx={onDarkFooter} />
