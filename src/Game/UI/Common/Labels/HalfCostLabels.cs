namespace CommonUI;

// The label's three layouts.
public sealed partial class HalfCostLabel : UserDefineObject.HalfCostLabel;

public sealed partial class HalfCostLabel2 : UserDefineObject.HalfCostLabel;

public sealed partial class HalfCostLabel3 : UserDefineObject.HalfCostLabel;
