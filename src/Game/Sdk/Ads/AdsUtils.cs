using EducationUI;

namespace Game.Sdk;

/// <summary>A tea button of a screen: starts the break, reports it, counts it for tasks and calls the screen back.</summary>
public sealed class AdsUtils
{
    public string adScene { get; set; } = "";

    public string adButton { get; set; } = "";

    public Action<bool>? callback { get; set; }

    private string PositionType => AdsPosition.scenePositions.GetValueOrDefault(adScene, "");

    public void init(string adScene, string adButton, Action<bool>? callback) =>
        (this.adScene, this.adButton, this.callback) = (adScene, adButton, callback);

    public void dispose() => callback = null;

    /// <summary>Called when the screen shows the button.</summary>
    public void adShow() => StatManager.gt_ad_button_show(PositionType, adScene);

    /// <summary>Called when the player taps the button.</summary>
    public void btnEvent()
    {
        if (AdsManager.Instance.adsFree)
        {
            playAdsResult(true);
            return;
        }

        StatManager.gt_ad_button_click(PositionType, adScene);
        if (EducationNode.Instance is not { } main)
            playAdsResult(false);
        else if (main.playRewardedVideoAd(adScene, adButton, playAdsResult))
            StatManager.gt_ad_show(PositionType, adScene);
    }

    public void playAdsResult(bool result)
    {
        if (!AdsManager.Instance.adsFree)
            StatManager.gt_ad_show_end(PositionType, adScene, result);
        if (result)
            EducationNode.Instance?.mainData?.playAdsSucc(adScene);
        callback?.Invoke(result);
    }
}
