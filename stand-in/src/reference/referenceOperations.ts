import { EMAIL, optional, text, withDefault } from '../frame/input';
import type { Operations } from '../frame/operation';
import { pageAddress } from '../pages/layout';
import { FAMILIES, familyName } from '../railway/families';
import { stationRecords } from '../railway/stationRecords';

export const referenceOperations = {
  getPublicStations: {
    route: 'GET /Data/GetStations',
    bearer: 'P',
    handle({ query, language }) {
      const { originStationUIC: origin, destinationStationUIC: destination } = query({
        originStationUIC: optional(text),
        destinationStationUIC: optional(text),
      });
      const stations = stationRecords(language);
      const reached = stations.find(each => each.UICStationCode === origin)?.connectedStations;
      return stations.filter(
        ({ UICStationCode, connectedStations }) =>
          (!origin || reached?.includes(UICStationCode)) &&
          (!destination || connectedStations.includes(destination)),
      );
    },
  },

  getStationsNotServed: {
    route: 'GET /Data/GetStationsNotServed',
    bearer: 'P',
    handle: () => [{ name: 'Saint-Étienne' }, { name: 'Clermont-Ferrand' }, { name: 'Limoges' }],
  },

  getServicePackages: {
    route: 'GET /Data/packages',
    bearer: 'P',
    handle: call =>
      FAMILIES.map(productFamilyId => ({
        productFamilyId,
        name: familyName(call, productFamilyId),
      })),
  },

  getPassengerTypes: {
    route: 'GET /Data/getPassengerTypes',
    bearer: 'P',
    handle: ({ t }) => [
      { code: 'A', name: t('Adulte', 'Adult') },
      { code: 'C', name: t('Enfant', 'Child') },
    ],
  },

  getDisabilityTypes: {
    route: 'GET /Data/getDisabilityTypes',
    bearer: 'P',
    handle: () => [{ code: 'NH' }, { code: 'WH' }, { code: 'DCH' }, { code: 'ACC' }],
  },

  getDiscountCardTypes: {
    route: 'GET /Data/getCardTypes',
    bearer: 'P',
    handle: ({ t }) => [
      { code: 'C01', name: t('Carte militaire', 'Military card') },
      { code: 'C02', name: t('Carte police', 'Police card') },
      { code: 'FAM01', name: t('Carte famille nombreuse', 'Large family card') },
    ],
  },

  getStaticContent: {
    route: 'GET /Data/GetStaticContent',
    bearer: 'P',
    handle: call => ({
      principal: [
        { title: call.t('Aide', 'Help'), url: pageAddress(call, '/site/faq') },
        { title: 'Contact', url: pageAddress(call, '/site/contact') },
      ],
    }),
  },

  getDisplayValues: {
    route: 'GET /Data/DisplayValues',
    bearer: 'P',
    handle: () => ({ emailDisplay: 3, idDocumentDisplay: 3, phoneNumberDisplay: 3 }),
  },

  getFamilyCardInfo: {
    route: 'GET /Data/getFamilyCardInfo',
    bearer: 'P',
    handle: ({ t }) => ({
      documentTypes: [
        { code: 1, label: t("Carte d'identité", 'Identity card') },
        { code: 2, label: t('Passeport', 'Passport') },
      ],
      communityCodes: [
        { code: 'AR', label: t('Aragon', 'Aragon') },
        { code: 'CT', label: t('Catalogne', 'Catalonia') },
        { code: 'MD', label: t('Communauté de Madrid', 'Community of Madrid') },
      ],
    }),
  },

  checkVersion: {
    route: 'GET /Data/MobileVersion',
    bearer: 'P',
    handle(call) {
      const { platform, version } = call.query({ platform: text, version: text });
      const required = version === '0.1.0';
      const updatable = required || version === '0.9.0';
      const message = required
        ? "<p>Cette version n'est plus prise en charge. <b>Mettez l'application à jour</b> pour continuer.</p>"
        : "<p>Une nouvelle version de l'application vous attend.</p>";
      const url = pageAddress(call, '/site/store', { platform });
      return { updatable, required, url, message: updatable ? message : '' };
    },
  },

  checkMailAPI: {
    route: 'POST /Data/CheckMail',
    bearer: 'P',
    handle({ body, t }) {
      const input = body({ input: withDefault(text, '') }).input.trim();
      if (!/@refused\.test$/i.test(input))
        return { valide: EMAIL.test(input), message: '', mails: [] };

      const message = t("Ce domaine ne reçoit pas d'e-mails.", 'This domain receives no email.');
      return { valide: false, message, mails: [input.replace(/refused\.test$/i, 'example.test')] };
    },
  },
} satisfies Operations;
