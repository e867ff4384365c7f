/*
 * Builds the French terms of use and data-use statement as HTML. Each document has a title and a
 * list of parts, and a part is either a string of markup or an object whose keys are row headings
 * and whose values are the answers. The operator's details come from the settings through an
 * ordinary import, so they are read when this module loads and are fixed in the text from then on.
 * The order of the parts is the reading order, with objects placed between the pieces of prose
 * that introduce and follow them.
 */
import type { Documents } from '../documents';
import { operator } from '@/config/settings';

/**
 * The declared type admits `undefined`, so importing code has to handle a missing document set
 * even though this one is filled. Operator values enter the markup as they are and must already be
 * fit for HTML; object values can also hold tags, such as the `<br>` between name and address. The
 * first data-use string ends on a heading that belongs to the object after it, so moving either
 * one strands the heading. Pieces joined with `+` keep a space at the end, or two words would run
 * together. The last-changed lines are plain text and don't follow edits.
 */
export const documents: Documents | undefined = {
  terms: {
    title: 'Conditions d’utilisation',
    parts: [
      `
<p>Ces conditions sont un accord entre vous et ${operator.name}. Vous les acceptez en créant un compte.</p>

<h2>Ce que vous pouvez faire</h2>
<p>Vous pouvez utiliser l’app et le service qui la fait fonctionner pour piloter vos propres appareils et ceux que
d’autres partagent avec vous. L’app reste à nous\u00A0: merci de ne pas la vendre, la modifier ni la démonter, sauf là où la
loi vous le permet.</p>

<h2>Votre compte</h2>
<p>Donnez-nous votre véritable adresse e-mail, pour que nous puissions vous joindre. Gardez votre mot de passe pour vous.
Toute personne avec qui vous partagez un appareil peut arroser votre jardin\u00A0: choisissez-la bien. Vous pouvez mettre fin
au partage à tout moment.</p>

<h2>Votre jardin</h2>
<p>C’est vous qui décidez quand et combien arroser, même quand l’arrosage intelligent le planifie pour vous. Respectez les
règles d’arrosage de votre commune et jetez de temps en temps un œil à vos appareils, tuyaux et arroseurs. Les réseaux,
les piles et les capteurs peuvent tomber en panne\u00A0: ne comptez pas sur cette app comme seule protection contre les
inondations, le gel ou le feu.</p>

<h2>Notre service</h2>
<p>Nous faisons de notre mieux pour que le service fonctionne, mais nous ne pouvons pas promettre qu’il le fasse toujours.
De temps en temps, il s’arrête pendant que nous y travaillons. Vos programmateurs continuent alors d’arroser selon les
programmes qu’ils connaissent. Nous pouvons faire évoluer le service, et nous vous prévenons avant d’en retirer quelque
chose d’important.</p>

<h2>Services d’autres entreprises</h2>
<p>Vous pouvez relier l’app à des services d’autres entreprises. Ce sont alors leurs propres conditions qui
s’appliquent.</p>

<h2>Si quelque chose tourne mal</h2>
<p>Nous répondons des dommages que nous causons volontairement ou par négligence grave, et partout ailleurs où la loi le
prévoit. Au-delà, notre responsabilité n’est pas engagée. Rien ici ne vous prive des droits que la loi vous donne en tant
que consommateur.</p>

<h2>Comment cela prend fin</h2>
<p>Vous pouvez supprimer votre compte à tout moment, dans l’app, sous «\u00A0Compte\u00A0». Nous pouvons fermer un compte qui sert à
nuire à d’autres ou au service, et nous vous disons pourquoi.</p>

<h2>Nous joindre</h2>
<p>${operator.name}<br>${operator.address}<br>${operator.email}</p>
<p>Dernière modification le 1er janvier 2027.</p>
`,
    ],
  },
  dataUse: {
    title: 'Utilisation de vos données',
    parts: [
      `
<p>${operator.name} recueille des données pour faire fonctionner ce service et l’améliorer. Cette page vous dit lesquelles,
pourquoi, qui d’autre les voit et ce que vous pouvez faire.</p>

<h2>Ce que nous faisons de vos données</h2>
`,
      {
        'Produit ou service':
          'L’app, et le cloud qui la relie à vos programmateurs et capteurs, pour que vous puissiez vous occuper de votre ' +
          'jardin de partout.',
        'Données personnelles':
          'Votre nom, votre adresse e-mail et votre mot de passe. Vos appareils, l’endroit où ils sont et leurs réglages. ' +
          'Vos zones, avec leur sol, leurs plantes et leurs photos. Quand et combien il a été arrosé, et ce que vos ' +
          'capteurs ont mesuré. Le type de téléphone que vous avez et les parties de l’app que vous utilisez. Ce que ' +
          'vous écrivez à notre assistance.',
        'Personnes concernées': 'Celles qui ont un compte, et celles avec qui elles partagent un appareil.',
        'À quoi elles servent':
          'À arroser comme vous l’avez prévu, à adapter l’arrosage à la météo, à vous signaler les fuites et les défauts, ' +
          'à vous aider quand vous le demandez, et à trouver et corriger les erreurs de l’app.',
        'Base juridique':
          'Notre accord avec vous, pour tout ce dont le service a besoin. Votre consentement, pour les notifications sur ' +
          'votre téléphone et pour les liens avec d’autres services.',
        'Traitement automatisé':
          'Oui, pour votre jardin\u00A0: l’arrosage intelligent décide quand une zone a besoin d’eau. Nous ne dressons aucun ' +
          'profil de vous.',
        'Comment il fonctionne':
          'Il calcule avec le sol, les plantes et les arroseurs que vous avez décrits, et avec la météo là où se trouve ' +
          'votre appareil. Vous pouvez changer chaque programme ou désactiver l’arrosage intelligent.',
        'Décisions ayant un effet juridique': 'Aucune.',
        'Qui d’autre reçoit des données':
          'Des entreprises qui travaillent pour nous et ne peuvent utiliser les données pour rien d’autre\u00A0: celles qui ' +
          'hébergent nos serveurs, transmettent les notifications à votre téléphone, mesurent l’utilisation de l’app et ' +
          'fournissent la discussion avec l’assistance. Les services météo apprennent où se trouve un appareil, mais pas à ' +
          'qui il est. Les services que vous reliez vous-même reçoivent ce qu’il faut pour ce lien. Nous ne vendons ' +
          'aucune donnée.',
        'Où elles sont conservées': operator.dataLocation,
        'Combien de temps nous les gardons':
          'Aussi longtemps que vous avez un compte. Quand vous le supprimez, nous supprimons vos données avec lui, sauf ce ' +
          'que la loi nous oblige à garder.',
      },
      `
<h2>Vos droits</h2>
<p>Vous pouvez nous demander quelles données nous avons sur vous et en recevoir une copie. Vous pouvez les faire corriger
ou supprimer. Vous pouvez nous demander de ne plus les utiliser, ou de les utiliser moins. Nous répondons en moins d’un
mois.</p>

<h2>Comment exercer vos droits</h2>
<p>Vous pouvez en faire une bonne partie dans l’app\u00A0: votre profil se trouve sous «\u00A0Compte\u00A0», et vous pouvez aussi y
supprimer votre compte. Pour tout le reste, écrivez-nous.</p>
`,
      {
        Organisation: `${operator.name}<br>${operator.address}`,
        'Contact pour la vie privée': `${operator.address}<br>${operator.email}`,
      },
      `
<h2>Si vous changez d’avis</h2>
<p>Vous pouvez retirer votre consentement à tout moment. Désactivez les notifications sous «\u00A0Compte\u00A0», «\u00A0Notifications\u00A0»,
coupez les liens avec d’autres services dans votre profil, ou écrivez-nous. Ce que nous avons fait avant reste légal.</p>

<h2>Si vous voulez vous plaindre</h2>
<p>Dites-le-nous d’abord, pour que nous puissions y remédier. Vous pouvez aussi vous adresser à l’autorité de protection des
données de l’endroit où vous habitez ou travaillez.</p>

<h2>Quand cette page change</h2>
<p>La dernière version arrive avec l’app. Si un changement est important pour vous, nous vous prévenons avant qu’il ne
s’applique.</p>
<p>Dernière modification le 1er janvier 2027.</p>
`,
    ],
  },
};
