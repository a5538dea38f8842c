/** An employee record that an account can be linked to. */
interface AssociateRecord {
  firstName: string
  lastName: string
  /** Letters and digits alone, however it was asked for. */
  postalCode: string
  ssnContractorId: string
  employeeId: string
  isExpired: boolean
  /** The login of the record; a record without one gets it during the linking. */
  UserID: string | null
  OTPEmail: string
}

export const associateRecords: AssociateRecord[] = [
  {
    firstName: 'Casey',
    lastName: 'Moreau',
    postalCode: 'M5V2T6',
    ssnContractorId: '123456789',
    employeeId: 'E1001',
    isExpired: false,
    UserID: 'casey.moreau@associates.example.com',
    OTPEmail: 'c***y@example.com',
  },
  {
    firstName: 'Noor',
    lastName: 'Haddad',
    postalCode: 'H2X1Y4',
    ssnContractorId: '987654321',
    employeeId: 'E1002',
    isExpired: true,
    UserID: null,
    OTPEmail: 'n***r@example.com',
  },
]

/** The one-time code that the stand-in backend sends to everybody. */
export const oneTimeCode = '123456'
