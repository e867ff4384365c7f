/*
 * Contains the Portuguese terms of use and the privacy information as HTML fragments mixed with
 * tables of headings and answers. Unlike a table of short labels, it depends on a runtime value:
 * the operator's name, address, e-mail and data location come from the settings. Those values are
 * put into the strings once, when the module is loaded, so a later change to the settings object
 * would not reach texts already built. Each document has a title and a list of parts, whose order
 * is the reading order.
 */
import type { Documents } from '../documents';
import { operator } from '@/config/settings';

/**
 * The declared type includes undefined, so importers have to handle a language without documents
 * even though Portuguese has both. In 'dataUse' the parts alternate between HTML and objects: a
 * fragment ends with a heading or a lead-in and the object after it continues that section, so
 * moving one part separates a heading from its content. Object keys are the visible row titles and
 * keep the order written here. Values may hold markup too, as the <br> between name and address
 * shows. Long answers are joined with +, and the space before each closing quote keeps words
 * apart.
 */
export const documents: Documents | undefined = {
  terms: {
    title: 'Termos de uso',
    parts: [
      `
<p>Estes termos são um acordo entre você e ${operator.name}. Você os aceita ao criar uma conta.</p>

<h2>O que você pode fazer</h2>
<p>Você pode usar o app e o serviço por trás dele para controlar os seus dispositivos e os que outras pessoas compartilham
com você. O app continua sendo nosso: não venda, não altere e não desmonte o app, a não ser onde a lei permitir.</p>

<h2>Sua conta</h2>
<p>Informe seu e-mail verdadeiro, para que possamos falar com você. Guarde a senha só para você. Quem recebe acesso a um
dispositivo seu pode regar o seu jardim: pense bem em quem será. Você pode parar de compartilhar quando quiser.</p>

<h2>Seu jardim</h2>
<p>É você quem decide quando e quanto regar, mesmo quando a rega inteligente planeja por você. Respeite as regras de uso da
água da sua cidade e, de vez em quando, dê uma olhada nos dispositivos, canos e aspersores. Redes, pilhas e sensores podem
falhar: para se proteger de alagamentos, geadas ou incêndios, não conte só com este app.</p>

<h2>Nosso serviço</h2>
<p>Fazemos o possível para que o serviço funcione, mas não podemos prometer que será sempre assim. De vez em quando ele
para enquanto trabalhamos nele. Seus programadores continuam regando com os programas que já conhecem. Podemos mudar o
serviço, e avisamos você antes de tirar algo importante.</p>

<h2>Serviços de outras empresas</h2>
<p>Você pode conectar o app a serviços de outras empresas. Para eles valem os termos delas.</p>

<h2>Se algo der errado</h2>
<p>Respondemos pelos danos que causarmos de propósito ou por falta grave de cuidado, e em todos os outros casos em que a
lei determinar. Além disso, não respondemos. Nada aqui tira os direitos que a lei dá a você como consumidor.</p>

<h2>Como termina</h2>
<p>Você pode excluir sua conta quando quiser, no app, em “Conta”. Podemos encerrar uma conta que prejudique outras pessoas
ou o serviço, e dizemos a você por quê.</p>

<h2>Como falar com a gente</h2>
<p>${operator.name}<br>${operator.address}<br>${operator.email}</p>
<p>Última alteração: 1º de janeiro de 2027.</p>
`,
    ],
  },
  dataUse: {
    title: 'Como usamos seus dados',
    parts: [
      `
<p>${operator.name} coleta dados para manter este serviço funcionando e melhorá-lo. Aqui você lê quais são esses dados,
para que precisamos deles, quem mais os vê e o que você pode fazer.</p>

<h2>O que fazemos com seus dados</h2>
`,
      {
        'Produto ou serviço':
          'O app e a nuvem que o conecta aos seus programadores e sensores, para você cuidar do jardim de qualquer lugar.',
        'Dados pessoais':
          'Seu nome, seu e-mail e sua senha. Seus dispositivos, onde estão e como você os configurou. Suas zonas, com ' +
          'solo, plantas e fotos. Quando e quanto foi regado e o que seus sensores mediram. Que tipo de celular você tem ' +
          'e quais partes do app você usa. O que você escreve para o nosso suporte.',
        'De quem são os dados': 'De quem tem uma conta e das pessoas com quem compartilha um dispositivo.',
        'Para que servem':
          'Para regar como você programou, ajustar a rega ao tempo, avisar você de vazamentos e falhas, ajudar quando ' +
          'você pede e encontrar e corrigir erros no app.',
        'Base legal':
          'Nosso acordo com você, para tudo de que o serviço precisa para funcionar. Seu consentimento, para as ' +
          'notificações no celular e para as conexões com serviços de outras empresas.',
        'Tratamento automatizado':
          'Sim, no que diz respeito ao seu jardim: a rega inteligente decide quando uma zona precisa de água. Não criamos ' +
          'um perfil sobre você.',
        'Como funciona':
          'Ela calcula com o solo, as plantas e os aspersores que você descreveu e com a previsão do tempo do lugar onde ' +
          'está o dispositivo. Você pode mudar qualquer programa ou desligar a rega inteligente.',
        'Decisões com efeitos legais': 'Nenhuma.',
        'Quem mais recebe os dados':
          'Empresas que trabalham para nós e não podem usar os dados para outra coisa: as que operam nossos servidores, ' +
          'levam notificações ao seu celular, contam como o app é usado e fornecem o chat do suporte. Serviços de ' +
          'meteorologia sabem onde está um dispositivo, mas não de quem ele é. Serviços que você mesmo conecta recebem o ' +
          'que a conexão exige. Não vendemos dados.',
        'Onde ficam guardados': operator.dataLocation,
        'Por quanto tempo os guardamos':
          'Enquanto você tiver uma conta. Se você excluir a conta, excluímos também seus dados, menos os que a lei nos ' +
          'obriga a guardar.',
      },
      `
<h2>Seus direitos</h2>
<p>Você pode perguntar quais dados temos sobre você e receber uma cópia. Pode pedir que sejam corrigidos ou excluídos. Pode
pedir que paremos de usá-los ou que os usemos menos. Respondemos em até um mês.</p>

<h2>Como usar seus direitos</h2>
<p>Muita coisa você faz direto no app: seu perfil fica em “Conta”, e lá você também pode excluir a conta. Para todo o
resto, escreva para nós.</p>
`,
      {
        Organização: `${operator.name}<br>${operator.address}`,
        'Contato para privacidade': `${operator.address}<br>${operator.email}`,
      },
      `
<h2>Se você mudar de ideia</h2>
<p>Você pode retirar seu consentimento quando quiser. Desligue as notificações em “Conta”, “Notificações”, desconecte os
outros serviços no seu perfil ou escreva para nós. O que fizemos antes continua sendo lícito.</p>

<h2>Se você quiser reclamar</h2>
<p>Fale primeiro com a gente, para que possamos resolver. Você também pode procurar a Autoridade Nacional de Proteção de
Dados (ANPD) ou a autoridade do lugar onde você mora ou trabalha.</p>

<h2>Se esta página mudar</h2>
<p>A versão mais nova vem com o app. Se uma mudança for importante para você, avisamos antes que ela comece a valer.</p>
<p>Última alteração: 1º de janeiro de 2027.</p>
`,
    ],
  },
};
