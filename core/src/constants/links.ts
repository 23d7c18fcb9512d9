import { settings } from '#core/settings';

const IN_APP = 'IN_MOBILE_APP=1';

const site = (path: string) => `${settings.SITE_URL}${path}`;
const faqArticle = (id: string) => site(`/faq?question=${id}`);
const privacyForm = (id: string, source: string) =>
  `${settings.PRIVACY_PORTAL_URL}/webform/${settings.PRIVACY_PORTAL_ID}/${id}?Source=${source}`;

const contact = site('/contact');
const privacyCharter = site('/charte-confidentialite');
const accountTerms = site('/conditions-generales-utilisation-compte-client');
const customerCareForm = privacyForm(settings.PRIVACY_FORM_ZENTA_ID, 'ZENTA_RC');
const worksInProgress = faqArticle(settings.FAQ_WORKS);

export const URLS = {
  ZENTA: settings.SITE_URL,
  ZENTA_DOMAIN_NAME: settings.SITE_DOMAIN_NAME,
  LINK_PRIVACY_POLICY: privacyCharter,
  LINK_MAILTO_PERSONAL_TRAVEL_DATA: `mailto:${settings.PERSONAL_DATA_MAIL_ADDRESS}`,
  LINK_LEGALS_INFOS: site('/infos-legales#conditions'),
  LINK_NECESSARY_INFOS: faqArticle(settings.FAQ_BIKE_OR_SCOOTER),
  LINK_FORBIDDEN_LUGGAGE: faqArticle(settings.FAQ_WHOLE_BIKE),
  SERVICE_GROUP_LINK: `${settings.SUPPORT_SITE_URL}/voyages-de-groupe/`,
  KOVANTA: `${settings.ASSISTANCE_SITE_URL}/fr/assistance-mobilite-reduite`,
  CONTACT: contact,
  WHEELCHAIR_FAQ: faqArticle(settings.FAQ_REDUCED_MOBILITY),
  WHEELCHAIR_FAQ2: site(`/faq?thematic=${settings.FAQ_WHEELCHAIR_THEME}`),
  WHEELCHAIR_FAQ3: faqArticle(settings.FAQ_WHEELCHAIR_GROUP),
  TERMS_AND_CONDITIONS: site('/les-conditions-generales-de-vente'),
  ZENTA_SPAIN_ES_SALES_WEBSITE: `${settings.SPANISH_SALES_SITE_URL}/es-ES`,
  ZENTA_SPAIN_CA_SALES_WEBSITE: `${settings.SPANISH_SALES_SITE_URL}/ca-ES`,
  ZENTA_SPAIN_EN_SALES_WEBSITE: `${settings.SPANISH_SALES_SITE_URL}/en-GB`,
  FAQ_LINK: site('/faq'),
  DEDICATED_YEB_LINK: settings.MAKER_SALES_SITE_URL,
  NEWSLETTER: site('/newsletter'),
  USER_ACCOUNT_CGU: accountTerms,
  USER_ACCOUNT_CGU_MOBILE: `${accountTerms}?${IN_APP}`,
  USER_ACCOUNT_CONNECT_CGU: `${settings.CONNECT_SITE_URL}/tos/cgu.pdf`,
  USER_ACCOUNT_CONNECT_DCP: `${settings.CONNECT_SITE_URL}/tos/dcp.html`,
  ASSISTANCE_CONTACT_FORM: contact,
  ZENTA_CONFIDENTIALITY_CHART_URL: privacyCharter,
  MOBILITY_MAIL_ADDRESS: settings.PERSONAL_DATA_MAIL_ADDRESS,
  REFUND: `${settings.REFUND_SITE_URL}/`,
  ACCESSIBILITY_CONDITIONS: site('/aide-accessibilite'),
  ADD_CHILD_FAQ: faqArticle(settings.FAQ_ADD_CHILD),
  DELETE_ACCOUNT: privacyForm(settings.PRIVACY_FORM_ID, 'ZENTA'),
  DELETE_ACCOUNT_ZENTA: customerCareForm,
  PRR_LATE_CORRESP: faqArticle(settings.FAQ_CONNECTIONS),
  ASSISTANCE_CONTACT_WHEELCHAIR: contact,
  FAQ_RECREDIT_ACCOUNT: faqArticle(settings.FAQ_RECREDIT),
  PRIVACY_WEB_FORM: customerCareForm,
  FAQ_WORK_INFORMATION_WEB: worksInProgress,
  FAQ_WORK_INFORMATION_APP: `${worksInProgress}&${IN_APP}`,
} as const;
