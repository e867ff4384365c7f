/*
 * Holds the Spanish sentences for getting a device online: by Wi-Fi, network cable, cellular
 * module, or through a hub, with Bluetooth alone as the fallback. The table is plain data, grouped
 * roughly in the order a person meets the screens, from first contact through choosing a network
 * to joining it and the ways that can fail. Failure texts mostly come as a short statement of what
 * happened plus separate keys for the remedies, so one remedy can be worded without touching the
 * statement. Nothing here depends on the order of entries; the blank lines only help a reader.
 */
import type * as english from '../en/network';
import type { TextsOf } from '../languages';

/**
 * The device is rarely named: verbs and pronouns such as "conectarlo" or "cerca de él" stand for
 * it in the masculine, and new sentences need the same agreement. Setup steps use the infinitive
 * ("Conectar con él"), while waits in progress use a gerund and an ellipsis ("Buscando redes
 * Wi-Fi…"). %1$s is the network name in the joining texts: with "Casa" the wait reads "Se está
 * conectando a “Casa”. Tarda hasta un minuto." Keys are lookup identifiers whatever their
 * spelling, so only the right-hand side is translated. "Tu hub apenas lo escucha" and "Tu hub lo
 * escucha bien" each appear under two keys; change both to keep screens consistent.
 */
export const network: TextsOf<'es', typeof english.network> = {
  'wi-fi': 'Wi-Fi',

  'onboarding.network-connect.stay-close': 'Quédate cerca. Tarda hasta un minuto.',
  'onboarding.network-connected.loading-network-info': 'Preparar todo',
  'onboarding.network-connected.connecting-to-device': 'Conectar con él',
  'onboarding.network-connected.retrieving-device-info': 'Preguntarle qué puede hacer',
  'onboarding.network-connected.scanning-for-wi-fi': 'Buscar redes Wi-Fi',
  'onboarding.network-connect.failed-title': 'Aún no está conectado',
  'onboarding.network-connected.loading-network-error':
    'Tu celular no pudo conectarse con nuestro servicio. No se perdió nada.',
  'onboarding.network-connect.check-internet': 'Revisa que tu celular tenga internet.',
  'onboarding.network-connected.failed-fetch-device-info': 'No responde. No se perdió nada.',
  'onboarding.network-connect.stand-near': 'Párate a menos de tres pasos.',
  'onboarding.network-connect.check-light': 'Revisa que su luz esté encendida.',
  'onboarding.network-connect.or-reset': '¿Sigue sin responder? Restablécelo y continúa.',
  'onboarding.network-connected.scanning-for-wi-fi-failed':
    'No pudo buscar redes Wi-Fi. Quédate cerca y busca de nuevo.',

  'onboarding.ap.connect.choose-network': '¿Qué Wi-Fi puede usar?',
  'onboarding.ap.connect.why': 'Así podrás atenderlo desde cualquier lugar.',
  'onboarding.ap.connect.no-password': 'Sin contraseña',
  'onboarding.ap.connect.strongest': 'El más fuerte cerca de él',
  'onboarding.ap.connect.none-found':
    'Aquí no detecta ningún Wi-Fi. Acércalo a tu módem o escribe el nombre tú mismo.',
  'onboarding.ap.connect.search-again': 'Buscar de nuevo',
  'onboarding.ap.connect.searching': 'Buscando redes Wi-Fi…',
  'onboarding.ap.connect.advanced': 'Escribirlo',
  'onboarding.ap.connect.connect-to-network': 'Conectar',
  'onboarding.ap.connect.password-required': 'Este Wi-Fi necesita su contraseña.',
  'onboarding.ap.connect.which-by-name': '¿Cómo se llama tu Wi-Fi?',
  'onboarding.ap.connect.network-ssid': 'Nombre del Wi-Fi',
  'onboarding.ap.connect.use-dhcp': 'Dirección del módem',
  'onboarding.ap.connect.use-dhcp-help': 'Déjalo activado, a menos que tu red no asigne direcciones.',
  'onboarding.ap.connect.ip-address': 'Dirección',
  'onboarding.ap.connect.subnet-mask': 'Máscara de subred',
  'onboarding.ap.connect.gateway': 'Puerta de enlace',
  'onboarding.ap.connect.primary-dns': 'Primer servidor DNS',
  'onboarding.ap.connect.secondary-dns': 'Segundo servidor DNS',
  'onboarding.ap.connect.not-an-address': 'Cuatro números hasta 255, como 192.168.1.20',
  'device-details.update-wi-fi-settings.select': 'Elegir un Wi-Fi',
  'device-details.update-wifi-settings.remember-credentials.title': 'Recordarlo para mi próximo dispositivo',

  'onboarding.network-content.ask-to-skip-wifi-setup.title': '¿Continuar sin Wi-Fi?',
  'onboarding.network-content.ask-to-skip-wifi-setup.content':
    'Entonces solo podrás usarlo de cerca, por Bluetooth. Puedes conectarlo a tu Wi-Fi más tarde.',
  'onboarding.network-connect.without-wifi': 'Continuar sin Wi-Fi',
  'onboarding.network-connect.skip-wifi': 'Sin Wi-Fi',
  'onboarding.network-connect.choose-wifi': 'Elegir un Wi-Fi',

  'onboarding.network-connect.back-online': 'Esperando a que se conecte…',
  'onboarding.network-connected.unablet-save-device-switch-ap':
    'Tu celular no tiene internet. Revisa que haya vuelto a tu propio Wi-Fi e inténtalo de nuevo.',
  'onboarding.network-connect.joining': 'Se está conectando a “%1$s”. Tarda hasta un minuto.',
  'onboarding.network-connect.not-in-wifi': 'Aún no está en el Wi-Fi',
  'onboarding.network-connected.unable-to-join-check-password':
    '“%1$s” no lo dejó entrar. Casi siempre es un error al escribir la contraseña.',
  'onboarding.network-connect.see-password': 'Toca el ojo para ver lo que escribes. Las mayúsculas cuentan.',
  'onboarding.network-connected.unable-to-join-check-configuration': 'No pudo conectarse a “%1$s”.',
  'onboarding.network-connect.restart-router': 'Apaga tu módem, vuelve a encenderlo y espera dos minutos.',
  'onboarding.network-connect.fixed-address': 'Si no asigna direcciones, escribe una.',
  'onboarding.network-connect.no-cable': 'No hay ningún cable de red conectado.',
  'onboarding.network-connect.no-cable-help':
    'Empuja los dos extremos hasta que hagan clic e inténtalo de nuevo.',
  'device-details.update-wi-fi-settings.unable-to-resolve-dns':
    'Está en tu red, pero no encuentra nada en internet.',
  'device-details.update-wi-fi-settings.unable-to-connect':
    'Está en tu red, pero no llega a nuestro servicio.',
  'onboarding.network-connect.check-internet-there': 'Revisa que otros dispositivos de ahí tengan internet.',
  'onboarding.network-connected.check-wifi-router': 'No logró conectarse en un minuto.',

  'onboarding.network-connect.your-network': 'tu red',
  'onboarding.network-connect.ethernet.connecting-description':
    'Se conecta por su cable. Tarda hasta un minuto.',
  'onboarding.network-connect.ethernet.configure-manually': 'Escribir una dirección',
  'onboarding.network-connect.ethernet-nav-title': 'Cable de red',
  'onboarding.network-connect.ethernet.address-question': '¿Qué dirección puede usar?',
  'onboarding.network-connect.ethernet.address-why': 'Solo hace falta si la red no asigna ninguna.',
  'onboarding.network-connect.jnv.successful-ethernet-conection.title': 'Está en línea',
  'onboarding.network-connect.jnv.successful-ethernet-conection.body':
    'Su cable lo conecta a internet. Puedes atenderlo desde cualquier lugar.',
  'onboarding.network-connect.configure-ip-address': 'Darle una dirección fija',

  'onboarding.network-connect.connecting-to-cellular': 'Está buscando su red celular. Tarda hasta un minuto.',
  'onboarding.network-connect.without-cellular': 'Continuar sin ella',
  'onboarding.network-connect.cellular-not-installed': 'El módulo de red celular no está en su lugar',
  'onboarding.network-connect.cellular-not-installed-help':
    'Empújalo hasta que haga clic e inténtalo de nuevo.',
  'onboarding.preinstruction.pdg.insert-sim': 'No se encontró la tarjeta SIM',
  'onboarding.network-connect.insert-sim-help':
    'Empuja la tarjeta en su módulo hasta que haga clic e inténtalo de nuevo.',
  'onboarding.network-connect.cellular-unknown-error': 'El módulo de red celular no funciona como debería',
  'onboarding.network-connect.cellular-unknown-error-help': 'Sácalo, vuelve a ponerlo e inténtalo de nuevo.',
  'onboarding.network-connect.device-fw-not-cell-capable':
    'Su software es demasiado viejo para la red celular. Conéctalo primero por Wi-Fi o cable y actualízalo.',

  'onboarding.connect-mesh.how-to-connect': '¿Quieres usarlo desde cualquier lugar?',
  'onboarding.connect-mesh.why': 'Tu hub puede conectarlo a internet.',
  'onboarding.connect-mesh.connect-wifi': 'Sí, por mi hub',
  'onboarding.connect-mesh.connect-bluetooth': 'Solo de cerca, por Bluetooth',
  'onboarding.connect-mesh.select-group': '¿Qué hub debe usar?',
  'onboarding.connect-mesh.select-group-help': 'El más cercano lo escucha mejor.',
  'onboarding.connect-mesh.must-be-in-range': 'Solo podrás usarlo de cerca.',
  'onboarding.connect-mesh.i-understand': 'Solo Bluetooth',
  'onboarding.connect-mesh.bluetooth-only': '¿Solo por Bluetooth?',
  'onboarding.connect-mesh.connecting': 'Conectar con él',
  'onboarding.connect-mesh.joining': 'Presentárselo a tu hub',
  'onboarding.connect-mesh.saving-device-group': 'Guardarlo con tu hub',
  'onboarding.connect-mesh.success-title': 'Ya pertenece a tu hub',
  'onboarding.connect-mesh.success-text': 'Puedes regar desde cualquier lugar.',
  'onboarding.connect-mesh.configure-device': 'Siguiente',

  'onboarding.network-connect.connecting-hub': 'Escuchando si tu hub lo detecta…',
  'onboarding.network-connect.bt-connected': 'Tu hub apenas lo escucha',
  'onboarding.network-connect.topology-wifi': 'Acerca uno al otro para usarlo desde cualquier lugar.',
  'onboarding.network-connect.connect-via-wifi': 'Buscar un mejor lugar',
  'onboarding.network-connect.continue-via-bt': 'Usarlo solo por Bluetooth',
  'onboarding.network-connect.improve-dp-signal': 'Acércalos',
  'onboarding.network-connect.improve-dp-signal-directions':
    'Mueve tu hub o el dispositivo hasta que la señal sea buena. Las paredes gruesas la debilitan.',
  'onboarding.device.connection-strength-good': 'Tu hub lo escucha bien',
  'onboarding.device.connection-strength-bad': 'Tu hub apenas lo escucha',
  'onboarding.device.connection-strength-unknown': 'Escuchando…',
  'onboarding.network-connected.dp-connected-success': 'Está listo para usar por Bluetooth',
  'onboarding.network-connected.add-a-hub': 'Con un hub también podrías usarlo desde cualquier lugar.',
  'onboarding.network-connected.wifi-dp-connected-success': 'Tu hub lo escucha bien',
  'onboarding.network-connected.wifi-dp-connected-message': 'Puedes usarlo desde cualquier lugar.',
  'onboarding.network-connected.sensor-connected-message': 'Puede avisarte en cualquier lugar.',
};
