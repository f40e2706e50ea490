namespace Game.State;

/// <summary>When the game may offer something to buy.</summary>
// TODO: shop
public partial class EducationData
{
    public bool canMainPopFirstPay() => false;

    public bool canTrialPopFirstPay() => false;

    public void addMainPopFirstPay() { }

    public void addTrialPopFirstPay() { }

    public void addMainFailFirstPay() { }

    public void checkPopBountyWindow() { }

    /// <summary>The hero lost a battle of the main line.</summary>
    public void onBattleFail() { }
}
