namespace Game.State;

/// <summary>What others ask of the <see cref="Payments"/>.</summary>
partial class EducationData
{
    public IAPDataRoot iapDataRoot => payments.Data;
    private List<IAPInstance> Orders => payments.Orders;
    public bool isPurchasedUser() => payments.isPurchasedUser();

    private void startIAP() => payments.Start();
    private void updateIAP() => payments.Update();
    private void completeIAP(IAPInstance order) => payments.completeIAP(order);
}
