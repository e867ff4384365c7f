import { documentPage } from './page';
import { operator } from '@/config/settings';

/**
 * What people agree on with the operator when they use the app. Change the date at its end together with the text,
 * and the translations in `src/locales/<language>/documents.ts`.
 */
export const eula = (): string =>
  documentPage('terms', {
    title: 'Terms of use',
    parts: [
      `
<p>These terms are an agreement between you and ${operator.name}. You accept them when you create an account.</p>

<h2>What you may do</h2>
<p>You may use the app and the service behind it to run your own devices and those that others share
with you. The app stays ours: please don’t sell it, change it or take it apart, except where the law lets you.</p>

<h2>Your account</h2>
<p>Give us your real email address, so that we can reach you. Keep your password to yourself. Whoever you share a device
with can water your garden, so choose them well; you can end the sharing at any time.</p>

<h2>Your garden</h2>
<p>You decide when and how much is watered, also when smart watering plans it for you. Please follow the watering rules
of your town, and look after your devices, pipes and sprinklers now and then. Networks, batteries and sensors can fail:
don’t let this app be your only protection against flooding, frost or fire.</p>

<h2>Our service</h2>
<p>We do our best to keep the service running, but can’t promise that it always does. Now and then it rests while we work
on it. Your timers go on watering with the plans that they know. We may change the service, and tell you before we take
away anything that matters.</p>

<h2>Services of others</h2>
<p>You can link the app with services of other companies. For those, their own terms hold.</p>

<h2>If something goes wrong</h2>
<p>We answer for damage that we cause on purpose or by gross negligence, and wherever else the law says so. For anything
beyond that we are not liable. Nothing here takes away the rights that the law gives you as a consumer.</p>

<h2>How it ends</h2>
<p>You can delete your account at any time, under Account in the app. We may close an account that is used to harm others
or the service, and tell you why.</p>

<h2>Reaching us</h2>
<p>${operator.name}<br>${operator.address}<br>${operator.email}</p>
<p>Last changed on 1 January 2027.</p>
`,
    ],
  });
