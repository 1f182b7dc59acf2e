import { post, type Resource } from '@sandbox/resources/Resource';

/** What the platform reads from pictures, and finds out by a VIN. */
export const vehicleRecognition: Resource = [
  post('user/aws-s3/create-base64-image-file', { base64Image: 'text' }, ({ body }) => ({ imageUrl: body.base64Image })),

  post('attendant/ocr/recognize-plate', { base64Image: 'text' }, ({ data }) => data.platesOnPhotos),

  post('attendant/ocr/process-image-with-plate-recognizer', { imageUrl: 'text' }, ({ data }) => ({
    results: data.platesOnPhotos.map(plate => ({ plate })),
  })),

  post('user/evox/look-up-vin', { vin: 'text' }, ({ data, body }) => {
    const color = data.vehicleColors.find(({ id }) => id === data.colorsByVin[body.vin]);
    const model = data.vehicleModels.find(({ id }) => id === color?.vif_id);
    if (!model) return { success: false };
    const { id: _, ...evoxVehicle } = model;
    return { success: true, evoxVehicle: { ...evoxVehicle, color } };
  }),
];
