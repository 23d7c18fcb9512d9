export interface Credentials {
  username: string;
  password: string;
}

export interface APIConfig {
  baseURLs: { data: string; search: string; sales: string; card: string };
  credentials: { main: Credentials; card: Credentials };
}
