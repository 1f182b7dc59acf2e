export enum EWashTypeServices {
  CarWash = 'Car Wash',
  DogWash = 'Dog Wash',
  Vacuum = 'Vacuum',
  Detail = 'Detail',
}
