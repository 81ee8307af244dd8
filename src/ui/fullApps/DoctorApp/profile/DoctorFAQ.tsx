export function DoctorFAQ() {
  return <p>FAQ</p>
}
