/*
 * Opens VIP displays for one sample player. The points added by a step stay in Hub for the later
 * ones, so the order of the steps decides which level each window shows.
 */
namespace Game.Store;

/// <summary>The VIP window at its first, a middle and its last level, and other VIP displays.</summary>
public sealed class VipPreview : PlayerPreview
{
    public VipPreview() : base(SamplePlayer.Mid)
    {
        Open("a player who has bought little", () => new VipWindow());
        // If getData finds no level, curData stays null and VipWindow falls back to the player's
        // own.
        Open("the level without tea breaks", () => new VipWindow { curData = Hub.vipDataRoot.getData(Hub.vipDataRoot.noAdsLevel)! });
        Step("points for five levels", () =>
        {
            PopupManager.Instance.HideAllWindow(null);
            Hub.addVipPoint(1500);
        });
        Open("level 6", () => new VipWindow());
        Open("the perks of the time away", () => new VipInfoWindow(Hub.VipPerks(VIPSkill.OfflineGold, VIPSkill.TotalOfflineTime)));
        Open("the top", () =>
        {
            Hub.addVipPoint(99999, temp: true);
            return new VipWindow();
        });
    }
}
