import { swap } from '../regions';

/** The texts speak as people do in Brazil. */
export const regions = {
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
    excluída: 'eliminada',
    'o registro está aberto': 'a torneira de segurança está aberta',
    'o registro geral está aberto': 'a torneira de segurança está aberta',
    'o registro': 'a torneira de segurança',
    'no registro geral': 'na torneira de segurança',
  }),
};
