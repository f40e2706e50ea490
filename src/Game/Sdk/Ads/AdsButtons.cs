/*
 * Registers three button classes with AdsButtonObj on creation, so that their "vip" controller
 * follows the player's right to skip breaks.
 */
namespace ButtonUI;

public partial class AdsButton1
{
    protected override void OnCreated() => AdsButtonObj.RegisterAdsButton(this);
}

public partial class AdsButton2
{
    protected override void OnCreated() => AdsButtonObj.RegisterAdsButton(this);
}

public partial class TeaButton
{
    protected override void OnCreated() => AdsButtonObj.RegisterAdsButton(this);
}
