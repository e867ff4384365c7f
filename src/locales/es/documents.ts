/*
 * Holds the Spanish terms of use and data-use statement as titled documents made of parts. A part
 * is either a string of HTML or an object that pairs labels with answers, and the order of the
 * array is the order in which the text makes sense. The operator's name, address, e-mail and data
 * location come from the settings, which makes this import a real one at run time. They are
 * written into the strings once, when the module is evaluated, so changing the settings object
 * afterwards does not alter a text that already exists.
 */
import type { Documents } from '../documents';
import { operator } from '@/config/settings';

/**
 * The first data-use string ends with a heading that belongs to the table after it, so those parts
 * cannot be moved separately. Long answers are joined with +, and the space before the closing
 * quote keeps words apart: “desde ” plus “cualquier lugar.” gives “desde cualquier lugar.” Table
 * values may contain HTML too, as the line breaks in the address show. Each document has its own
 * last-change line, to be updated separately. Menu names quoted in the text, such as “Cuenta” and
 * “Notificaciones”, must follow the app's labels. The declared type includes undefined, so
 * importers have to allow for a missing value.
 */
export const documents: Documents | undefined = {
  terms: {
    title: 'Condiciones de uso',
    parts: [
      `
<p>Estas condiciones son un acuerdo entre tú y ${operator.name}. Las aceptas al crear una cuenta.</p>

<h2>Lo que puedes hacer</h2>
<p>Puedes usar la app y el servicio que hay detrás para manejar tus propios dispositivos y los que otros comparten contigo.
La app sigue siendo nuestra: por favor no la vendas, no la cambies ni la desarmes, excepto donde la ley te lo permita.</p>

<h2>Tu cuenta</h2>
<p>Danos tu correo electrónico verdadero para que podamos comunicarnos contigo. No le des tu contraseña a nadie. Las
personas con las que compartes un dispositivo pueden regar tu jardín, así que elígelas bien; puedes dejar de compartir
cuando quieras.</p>

<h2>Tu jardín</h2>
<p>Tú decides cuándo y cuánto se riega, también cuando el riego inteligente lo programa por ti. Respeta las reglas de riego
de tu municipio y revisa de vez en cuando tus dispositivos, tuberías y aspersores. Las redes, las pilas y los sensores
pueden fallar: no dejes que esta app sea tu única protección contra inundaciones, heladas o incendios.</p>

<h2>Nuestro servicio</h2>
<p>Hacemos todo lo posible para que el servicio funcione, pero no podemos prometer que siempre lo haga. De vez en cuando
descansa mientras trabajamos en él. Tus programadores siguen regando con los programas que conocen. Podemos cambiar el
servicio, y te avisamos antes de quitar algo importante.</p>

<h2>Servicios de otros</h2>
<p>Puedes conectar la app con servicios de otras empresas. Para esos valen sus propias condiciones.</p>

<h2>Si algo sale mal</h2>
<p>Respondemos por los daños que causemos a propósito o por negligencia grave, y en todos los demás casos en que la ley lo
diga. Más allá de eso no somos responsables. Nada de esto te quita los derechos que la ley te da como consumidor.</p>

<h2>Cómo termina</h2>
<p>Puedes eliminar tu cuenta cuando quieras, en la app, en “Cuenta”. Podemos cerrar una cuenta que se use para perjudicar a
otros o al servicio, y te diremos por qué.</p>

<h2>Cómo contactarnos</h2>
<p>${operator.name}<br>${operator.address}<br>${operator.email}</p>
<p>Último cambio: 1 de enero de 2027.</p>
`,
    ],
  },
  dataUse: {
    title: 'Cómo usamos tus datos',
    parts: [
      `
<p>${operator.name} reúne datos para que este servicio funcione y para mejorarlo. Esta página te dice qué datos son, para
qué sirven, quién más los ve y qué puedes hacer al respecto.</p>

<h2>Qué hacemos con tus datos</h2>
`,
      {
        'Producto o servicio':
          'La app, y la nube que la conecta con tus programadores y sensores para que puedas atender tu jardín desde ' +
          'cualquier lugar.',
        'Datos personales':
          'Tu nombre, tu correo electrónico y tu contraseña. Tus dispositivos, dónde están y cómo los ajustaste. Tus zonas, ' +
          'con su suelo, sus plantas y sus fotos. Cuándo y cuánto se regó, y lo que midieron tus sensores. Qué tipo de ' +
          'celular tienes y qué partes de la app usas. Lo que le escribes a nuestro soporte.',
        'De quién son los datos':
          'De las personas que tienen una cuenta y de aquellas con las que comparten un dispositivo.',
        'Para qué sirven':
          'Para regar como lo programaste, para adaptar el riego al clima, para avisarte de fugas y fallos, para ayudarte ' +
          'cuando lo pidas, y para encontrar y corregir errores de la app.',
        'Base legal':
          'Nuestro acuerdo contigo, para todo lo que el servicio necesita para funcionar. Tu consentimiento, para las ' +
          'notificaciones en tu celular y para las conexiones con servicios de otros.',
        'Tratamiento automatizado':
          'Sí, en lo que toca a tu jardín: el riego inteligente decide cuándo una zona necesita agua. No hacemos ningún ' +
          'perfil de ti.',
        'Cómo funciona':
          'Calcula con el suelo, las plantas y los aspersores que describiste, y con el clima del lugar de tu dispositivo. ' +
          'Puedes cambiar cada programa o apagar el riego inteligente.',
        'Decisiones con efecto legal': 'Ninguna.',
        'Quién más recibe datos':
          'Empresas que trabajan para nosotros y no pueden usar los datos para nada más: las que operan nuestros servidores, ' +
          'entregan las notificaciones a tu celular, cuentan cómo se usa la app y ofrecen el chat de soporte. Los servicios ' +
          'del clima saben dónde está un dispositivo, pero no de quién es. Los servicios que tú conectas reciben lo que la ' +
          'conexión necesita. No vendemos datos.',
        'Dónde se guardan': operator.dataLocation,
        'Cuánto tiempo los conservamos':
          'Mientras tengas una cuenta. Cuando la eliminas, eliminamos con ella tus datos, excepto lo que la ley nos obliga a ' +
          'conservar.',
      },
      `
<h2>Tus derechos</h2>
<p>Puedes preguntarnos qué datos tenemos de ti y recibir una copia. Puedes pedir que se corrijan o se eliminen. Puedes
pedirnos que dejemos de usarlos o que los usemos menos. Respondemos en menos de un mes.</p>

<h2>Cómo usar tus derechos</h2>
<p>Mucho de esto lo puedes hacer en la app: tu perfil está en “Cuenta”, y ahí también puedes eliminar tu cuenta. Para todo
lo demás, escríbenos.</p>
`,
      {
        Organización: `${operator.name}<br>${operator.address}`,
        'Contacto para privacidad': `${operator.address}<br>${operator.email}`,
      },
      `
<h2>Si cambias de opinión</h2>
<p>Puedes retirar tu consentimiento cuando quieras. Apaga las notificaciones en “Cuenta”, “Notificaciones”, corta en tu
perfil las conexiones con otros servicios o escríbenos. Lo que hicimos antes sigue siendo legal.</p>

<h2>Si quieres presentar una queja</h2>
<p>Por favor dínoslo primero a nosotros, para que podamos arreglarlo. También puedes acudir a la autoridad de protección de
datos del lugar donde vives o trabajas.</p>

<h2>Cuando esta página cambie</h2>
<p>La versión más nueva llega con la app. Si un cambio es importante para ti, te avisamos antes de que valga.</p>
<p>Último cambio: 1 de enero de 2027.</p>
`,
    ],
  },
};
