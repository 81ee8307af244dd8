import { useNavigation } from '@/toolkit/pages/navigation'
import { imagePath } from './RoundedImageView'

const services = [
  { service: 'Google', logo: 'google.png' },
  { service: 'Facebook', logo: 'facebook.png' },
  { service: 'Apple', logo: 'apple.png' },
]

/** A sign-in button for each service. All of them open the home page immediately, without a login. */
export function SocialMediaButtons({ labelled = false }: { labelled?: boolean }) {
  const navigation = useNavigation()
  return services.map(({ service, logo }) => (
    <button
      key={service}
      type="button"
      aria-label={`Continue with ${service}`}
      class="dims flex min-h-44 items-center justify-evenly rounded-15 border-2 border-secondary p-15"
      onClick={() => navigation.replace('/homeScreen')}
    >
      <img src={`${imagePath}${logo}`} alt="" class="size-24" />
      {/* All labels have the same width, so that the logos are aligned. */}
      {labelled && <span class="w-165 whitespace-nowrap">Continue with {service}</span>}
    </button>
  ))
}
