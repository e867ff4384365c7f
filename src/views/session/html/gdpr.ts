import { documentPage } from '@/views/html/page';
import { operator } from '@/config/settings';

/**
 * What happens to people's data. Change the date at its end together with the text, and the translations in
 * `src/locales/<language>/documents.ts`.
 */
export const gdpr = (): string =>
  documentPage('dataUse', {
    title: 'How we use your data',
    parts: [
      `
<p>${operator.name} collects data to run this service and to make it better. This page tells you which data, what
for, who else sees it, and what you can do about it.</p>

<h2>What we do with your data</h2>
`,
      {
        'Product or service':
          'The app, and the cloud that links it with your timers and sensors, so that you can look after your garden ' +
          'from anywhere.',
        'Personal data':
          'Your name, email address and password. Your devices, where they are, and what you set them to do. Your ' +
          'zones with their soil, plants and photos. When and how much was watered, and what your sensors measured. ' +
          'The kind of phone you use, and which parts of the app you use. What you write to our support.',
        'Whose data': 'People who have an account, and people with whom they share a device.',
        'What it is for':
          'To water as you have planned, to suit the watering to the weather, to tell you of leaks and faults, to help ' +
          'you when you ask, and to find and mend mistakes in the app.',
        'Legal basis':
          'Our agreement with you, for all that the service needs to work. Your consent, for messages on your phone and ' +
          'for links with the services of others.',
        'Automated processing':
          'Yes, about your garden: smart watering decides when a zone needs water. We make no profile of you.',
        'How it works':
          'It reckons with the soil, plants and sprinklers that you have described and with the weather at the place of ' +
          'your device. You can change every plan, or switch smart watering off.',
        'Decisions with legal effect': 'None.',
        'Who else gets data':
          'Companies that work for us and may use the data for nothing else: those that run our servers, deliver ' +
          'messages to your phone, count how the app is used, and carry the support chat. Weather services learn the ' +
          'place of a device, but not whose it is. Services that you link yourself get what the link needs. We sell no ' +
          'data.',
        'Where it is stored': operator.dataLocation,
        'How long we keep it':
          'As long as you have an account. When you delete your account, we delete your data with it, except for what ' +
          'the law tells us to keep.',
      },
      `

<h2>Your rights</h2>
<p>You can ask us which data we have about you, and get a copy of it. You can have it corrected or deleted. You can
ask us to stop using it, or to use less of it. We answer within one month.</p>

<h2>How to use your rights</h2>
<p>Much of it you can do in the app: your profile is under Account, and there you can also delete your account. For
everything else, write to us.</p>
`,
      {
        Organisation: `${operator.name}<br>${operator.address}`,
        'Contact for privacy': `${operator.address}<br>${operator.email}`,
      },
      `

<h2>If you change your mind</h2>
<p>You can take back your consent at any time. Switch off messages under Account, Notifications, end links with other
services in your profile, or write to us. What we did before that stays lawful.</p>

<h2>If you want to complain</h2>
<p>Please tell us first, so that we can put it right. You can also turn to the data protection authority of the place
where you live or work.</p>

<h2>When this page changes</h2>
<p>The newest version comes with the app. If a change matters to you, we tell you before it holds.</p>
<p>Last changed on 1 January 2027.</p>
`,
    ],
  });
