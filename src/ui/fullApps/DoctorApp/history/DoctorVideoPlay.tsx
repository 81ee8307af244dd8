export function DoctorVideoPlay({ image }: { image: string }) {
  return <p>{image}</p>
}
