/** Models of a site. */
export enum EMachineLearningModelTypeIdLocation {
  HourlyDemandForecastModel = 1,
  DailyDemandForecastModel = 2,
}

export enum EMachineLearningModelTypeLabelLocation {
  HourlyDemandForecastModel = 'Hourly Demand Forecast Model',
  DailyDemandForecastModel = 'Daily Demand Forecast Model',
}

/** Models of a subscription. */
export enum EMachineLearningModelTypeIdSubscription {
  ChurnPrediction = 1,
}

export enum EMachineLearningModelTypeLabelSubscription {
  ChurnPrediction = 'Churn Prediction',
}
