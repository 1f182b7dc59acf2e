export enum EHttpMethod {
  Get = 'GET',
  Post = 'POST',
}
