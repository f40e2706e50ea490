using EducationUI;

namespace Game.Sdk;

/// <summary>A tea button of a screen: starts the break, reports it, counts it for tasks and calls the screen back.</summary>
public sealed class AdsUtils
{
    public string adScene { get; set; } = "";

    public string adButton { get; set; } = "";

    public Action<bool>? callback { get; set; }

    private static EducationData? Hub => EducationNode.Instance?.mainData;

    private string PositionType => AdsPosition.scenePositions.GetValueOrDefault(adScene, "");

    public void init(string adScene, string adButton, Action<bool>? callback) =>
        (this.adScene, this.adButton, this.callback) = (adScene, adButton, callback);

    public void dispose() => callback = null;

    /// <summary>Called when the screen shows the button.</summary>
    public void adShow() => StatManager.gt_ad_button_show(PositionType, adScene);

    /// <summary>
    /// Keeps a finished break whose reward needs another choice of the player. If he changes his mind, his next tap needs no break.
    /// </summary>
    public void Keep() => Hub?.KeepBreak(adScene);

    /// <summary>Called when a kept break has brought its reward.</summary>
    public void Use() => Hub?.UseBreak(adScene);

    /// <summary>Called when the player taps the button.</summary>
    public void btnEvent()
    {
        if (Hub?.UseBreak(adScene) == true)
        {
            callback?.Invoke(true);
            return;
        }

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
            Hub?.playAdsSucc(adScene);

        // A list that was filled anew during the break has another button for it. A screen that has closed finds it when it opens again.
        if ((callback ?? AdsManager.Instance.getUtils(adScene)?.callback) is { } waiting)
            waiting(result);
        else if (result)
            Keep();
    }
}
