import { swap } from '../regions';

/** The texts speak as people do in Latin America. */
export const regions = {
  es_ES: swap({
    celular: 'móvil',
    Agregar: 'Añadir',
    Agrega: 'Añade',
    'a la mano': 'a mano',
    'Jala la': 'Tira de la',
    Recámara: 'Dormitorio',
    'el boiler': 'la caldera',
    'del boiler': 'de la caldera',
    enciman: 'solapan',
  }),
};
