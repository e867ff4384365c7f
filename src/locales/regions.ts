type Words = Readonly<Record<string, string>>;

/** Puts a country's words in the place of others. What begins like another one stands before it. */
function swap(words: Words): (text: string) => string {
  const others = new RegExp(Object.keys(words).join('|'), 'g');
  return text => text.replace(others, found => words[found] ?? found);
}

/** What people in a country say where the texts of their language speak to a continent. */
const regions: Readonly<Record<string, (text: string) => string>> = {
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
  pt_PT: swap({
    celular: 'telemóvel',
    'O CEP': 'O código postal',
    CEP: 'Código postal',
    Excluir: 'Eliminar',
    Excluindo: 'A eliminar',
    Exclua: 'Elimine',
    excluir: 'eliminar',
    excluímos: 'eliminamos',
    excluídos: 'eliminados',
    'o registro está aberto': 'a torneira de segurança está aberta',
    'o registro geral está aberto': 'a torneira de segurança está aberta',
    'o registro': 'a torneira de segurança',
    'no registro geral': 'na torneira de segurança',
  }),
};

/** The text as people in the locale's country say it. */
export const inRegion = (name: string, text: string): string => regions[name]?.(text) ?? text;
