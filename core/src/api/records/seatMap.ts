export interface SeatMapResponse {
  direction: { direction: 'normal' | 'reversed' }; // of the train
  firstAvailableCarriageNumber: number | null;
  hasEnoughSeats: boolean; // exactly false opens the shortage modal
  carriages: {
    carriageName: string; // "bar" marks the bar car
    carriageNumber: number;
    carriageType: {
      label: string;
      productCode: string;
      seatTypeCode: string;
      equipmentType: string | null;
    };
    // template and icon: addresses of PNG pictures
    floors: {
      floorName: 'down' | 'up';
      template: string;
      seatWidth: number;
      seatHeight: number;
      floorplanDimensions: { width: number; height: number };
      // xPos, yPos: top-left corner, in units of the plan
      seats: {
        seatNumber: string;
        xPos: number;
        yPos: number;
        available: boolean;
        reversed: boolean;
        productCode: string;
        inventoryClass: string;
        seatType: { code: string; name: string; icon: string };
      }[];
    }[];
  }[];
  seatPassengers: {
    passengerId: string;
    legends: { seatTypeCode: string; price: number; tariffCode: string }[];
  }[];
}
